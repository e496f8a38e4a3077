import { Platform } from 'react-native';
import { config } from '@/platform/config';
import { contentLanguage, type Language, type TextEntry } from '@/shared/language';
import aboutEn from '@/shared/legal/EN_about.pdf';
import investmentGuideEn from '@/shared/legal/EN_Investment_guide.pdf';
import suitabilityEn from '@/shared/legal/EN_suitability_test.pdf';
import termsEn from '@/shared/legal/EN_Terms_of_Use_all_platforms.pdf';
import manual from '@/shared/legal/Manual.pdf';
import taxSavingEn from '@/shared/legal/SSF_RMF_EN_summary.pdf';
import taxSavingTh from '@/shared/legal/SSF_RMF_TH_summary.pdf';
import aboutTh from '@/shared/legal/TH_about.pdf';
import investmentGuideTh from '@/shared/legal/TH_Investment_guide.pdf';
import suitabilityTh from '@/shared/legal/TH_suitability_test.pdf';
import termsTh from '@/shared/legal/TH_Terms_of_Use_all_platforms.pdf';

/** A file of the app package, or an address. */
export type DocumentSource = number | string | { readonly uri: string };

const packaged: Readonly<Record<string, DocumentSource>> = {
  'TH_about.pdf': aboutTh,
  'EN_about.pdf': aboutEn,
  'TH_Terms_of_Use_all_platforms.pdf': termsTh,
  'EN_Terms_of_Use_all_platforms.pdf': termsEn,
  'TH_Investment_guide.pdf': investmentGuideTh,
  'EN_Investment_guide.pdf': investmentGuideEn,
  'SSF_RMF_TH_summary.pdf': taxSavingTh,
  'SSF_RMF_EN_summary.pdf': taxSavingEn,
  'TH_suitability_test.pdf': suitabilityTh,
  'EN_suitability_test.pdf': suitabilityEn,
  'Manual.pdf': manual,
};

const each = (name: string): TextEntry => ({ thai: `TH_${name}.pdf`, english: `EN_${name}.pdf` });

/** Every document's file by its key. Those that are not packaged lie at the upload address. */
const files = {
  aboutTorvik: each('about'),
  disclaimer: each('Terms_of_Use_all_platforms'),
  investmentGuide: each('Investment_guide'),
  ltfRMF: { thai: 'SSF_RMF_TH_summary.pdf', english: 'SSF_RMF_EN_summary.pdf' },
  suitabilityDisclaimer: each('suitability_test'),
  pdpa: each('Terms_of_Use_all_platforms'),
  manual: { thai: 'Manual.pdf', english: 'Manual.pdf' },
  privacyNotice: each('PrivacyNotice'),
  MutualFundAccount: each('Open_mutual_fund_account'),
  MutualFundTransaction: each('Buy_fund'),
  PVDOnboard: each('PVD_Onboard'),
  PVDConvertCustomer: each('PVD_Convert_Customer'),
  ChangeInvestmentPlan: each('PVD_Change_investment_plan'),
  ChangeContributionRate: each('Change_Contribution_Rate'),
  PVDReport: each('PVD_Report'),
} satisfies Record<string, TextEntry>;

export type DocumentKey = keyof typeof files;

type Documents = Readonly<Record<Language, Readonly<Record<DocumentKey, DocumentSource>>>>;

function table(inApp: (name: string, file: DocumentSource) => DocumentSource): Documents {
  const inLanguage = (language: Language) => {
    const online = `${config.ENDPOINT_UPLOAD}/manual/${contentLanguage[language]}`;
    const sources = Object.entries(files).map(([key, { [language]: name }]) => {
      const file = packaged[name];
      return [key, file === undefined ? { uri: `${online}/${name}` } : inApp(name, file)];
    });
    return Object.fromEntries(sources) as Record<DocumentKey, DocumentSource>;
  };
  return { thai: inLanguage('thai'), english: inLanguage('english') };
}

export const legal_documents = table((_name, file) => file);

/** Android's viewer reads a packaged file from the app's own assets, by its name. */
export const legal_documents_android = table((name) => ({ uri: `bundle-assets://legal/${name}` }));

/** The table that this platform's viewer can read: by language, then by key. */
export const legalDocuments = Platform.OS === 'android' ? legal_documents_android : legal_documents;
