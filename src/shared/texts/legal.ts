import { textTable } from '../textTable';
import { words } from './words';

/** The titles of the documents, by their keys. */
export const mapLegal = textTable({
  disclaimer: words.disclaimer,
  investmentGuide: words.investorGuide,
  ltfRMF: words.taxSavingGuide,
  suitabilityDisclaimer: words.suitability,
  aboutTorvik: ['About Varnel', 'เกี่ยวกับวาร์\u2060เนล'],
  privacyNotice: words.privacyNotice,
});
