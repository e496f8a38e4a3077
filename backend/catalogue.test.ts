// @vitest-environment node
import { expect, test } from 'vitest';
import { navHistory, products, recordOf } from './catalogue.ts';

test('what a fund has earned is what its NAV history says, and codes are unique', () => {
  const all = products(1500);
  expect(new Set(all.map(({ code }) => code)).size).toBe(all.length);
  for (const product of all) {
    const fund = recordOf(product, 'en', '');
    const values = navHistory(product).map(({ NAVperUnit }) => Number(NAVperUnit));
    // -37 lies 36 months before the latest value at -1, hence the cube root: from 10 to 13.31 is
    // 10% a year. A fund with fewer than 37 values must answer null.
    const [now, then] = [values.at(-1) ?? 0, values.at(-37)];
    expect(now || 10).toBe(fund.NAVperUnit);
    if (then) expect(fund.return03y).toBeCloseTo(((now / then) ** (1 / 3) - 1) * 100, 1);
    else expect(fund.return03y).toBeNull();
  }
});
