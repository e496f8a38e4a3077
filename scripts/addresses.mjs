/**
 * Makes the table of Thai sub-districts that the address forms choose from: `node scripts/addresses.mjs [ADDRESS]`. Names and
 * post codes come from an open data set, the codes of provinces and districts from the lists of the service at ADDRESS, else
 * of the demo back end: both are matched by their Thai names. What only one of them knows is told, and left out.
 */
import { writeFileSync } from 'node:fs';
import { getDistricts, getProvinces, getSubDistricts } from 'thai-address-universal';
import { startServer } from '../backend/server.ts';
import { rightNames } from './addressNames.mjs';

const target = new URL('../src/shared/thaiPlaces.ts', import.meta.url);
const demo = process.argv[2] ? undefined : await startServer({ port: 0 });
const service = process.argv[2] ?? demo.url;

const ask = async (path, language) => {
  const response = await fetch(new URL(`/customer/api/v1/${path}`, service), {
    headers: { 'Content-Language': language },
  });
  return (await response.json()).data;
};
const plain = (name) => name.trim().replace(/\s+/g, ' ');
/** The service's list by its Thai names, each entry with both names. */
const listed = async (path) => {
  const [thai, english] = await Promise.all([ask(path, 'th'), ask(path, 'en')]);
  const names = new Map(english.map(({ code, name }) => [code, plain(name)]));
  return new Map(thai.map(({ code, name }) => [plain(name), [code, names.get(code), plain(name)].join('|')]));
};

const unknown = [];
const lines = [];
const add = (known, { nameTh }, depth) => {
  const entry = known.get(plain(nameTh));
  if (!entry) unknown.push(nameTh);
  else lines.push(' '.repeat(depth) + entry);
  return entry?.split('|')[0];
};
const provinces = await listed('provinces?fields=code%2Cname');
for (const province of await getProvinces()) {
  const code = add(provinces, province, 0);
  if (!code) continue;
  const districts = await listed(`districts?fields=provinceCode%2Ccode%2Cname&provinceCode=${code}`);
  for (const district of await getDistricts(province.code)) {
    if (!add(districts, district, 1)) continue;
    for (const { nameEn, nameTh, postalCode } of await getSubDistricts(district.code)) {
      // Small islands have none, and nobody's address.
      if (postalCode) lines.push(`  ${postalCode}|${rightNames.get(plain(nameTh)) ?? plain(nameEn)}|${plain(nameTh)}`);
    }
  }
}
writeFileSync(
  target,
  `/**
 * Made by scripts/addresses.mjs. Each province, under it its districts, under those their sub-districts:
 * code, or post code|English|ไทย.
 */
export const thaiPlaces = \`
${lines.join('\n')}\`;
`,
);
if (unknown.length) console.warn(`Not in the lists of the service: ${unknown.join(', ')}`);
await demo?.close();
