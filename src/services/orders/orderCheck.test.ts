import { expect, test } from 'vitest';
import { store } from '@/store';
import { saveRiskLevel } from '@/store/slices/riskQuiz';
import { products, recordOf } from '../../../backend/catalogue';
import { demo } from '../../../tests/demo';
import { checkAmount } from './orderCheck';

const server = demo();

/** What the service may say of a fund, and what the customer is asked beyond that. */
const says = (status: string, words: string) => ({
  ...{ acceptRiskLevelStatus: status, acceptRiskLevelDesc: words },
  ...{ acceptRiskFxStatus: status, acceptRiskFxDesc: words },
});
const [nothing, both] = [says('N', 'Suits you'), says('Y', 'Beware')];
const aboveLevel = { acceptRiskLevelStatus: 'Y', acceptRiskLevelDesc: '' };
const abroad = { acceptRiskFxStatus: 'Y', acceptRiskFxDesc: '' };

test.each([
  ['BALINC', '3', nothing, {}],
  ['BALINC', '2', nothing, aboveLevel],
  ['BALINC', 'none', nothing, aboveLevel],
  ['BALINC', 'unknown', nothing, {}],
  ['GBOND', '5', nothing, abroad],
  ['GBOND', '4', both, {}],
])('before %s, a fund of level 5, a customer of level %s accepts what there is', async (code, level, said, more) => {
  server.signIn('mali');
  if (level !== 'unknown') store.dispatch(saveRiskLevel(level === 'none' ? '' : level));
  server.world.troubles = [{ path: 'validateRiskLevel', how: 'answer', times: 2, body: { data: said } }];
  const product = products(50).find((each) => each.code === `VARNEL ${code}`);
  if (!product) throw new Error(`There is no ${code}.`);
  for (const language of ['th', 'en'] as const) {
    const { risk } = await checkAmount(recordOf(product, language, ''), 5000);
    expect(risk).toEqual({ ...said, ...more });
  }
});
