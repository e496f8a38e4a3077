/**
 * Makes the table of Thai sub-districts that the address forms choose from: `node scripts/addresses.mjs [ADDRESS]`. Names and
 * post codes come from an open data set, the codes of provinces and districts from the lists of the service at ADDRESS, else
 * of the demo back end: both are matched by their Thai names, or as `addressNames.mjs` pairs them. While only one of them
 * knows a province, nothing is written. Other districts that only one knows are told, and left out.
 */
import { writeFileSync } from 'node:fs';
import { getDistricts, getProvinces, getSubDistricts } from 'thai-address-universal';
import { startServer } from '../backend/server.ts';
import { rightNames, usualNames } from './addressNames.mjs';

const target = new URL('../src/shared/thaiPlaces.ts', import.meta.url);
const demo = process.argv[2] ? undefined : await startServer({ port: 0 });
const service = (process.argv[2] ?? demo.url).replace(/\/$/, '');

/** For a service that tells its lists only to who is signed in. */
const token = process.env.TOKEN;
const ask = async (path, language) => {
  const headers = { 'Content-Language': language, ...(token && { Authorization: `Bearer ${token}` }) };
  const response = await fetch(`${service}/customer/api/v1/${path}`, { headers });
  if (!response.ok) throw new Error(`${response.url} answers with status ${response.status}.`);
  return (await response.json()).data;
};
const plain = (name) => name.trim().replace(/\s+/g, ' ');
/** The service's list by the usual Thai names, each behind that of the province it lies in. */
const listed = async (path, province = '') => {
  const [thai, english] = await Promise.all([ask(path, 'th'), ask(path, 'en')]);
  const names = new Map(english.map(({ code, name }) => [code, plain(name)]));
  return new Map(
    thai.map(({ code, name }) => {
      const known = plain(`${province} ${name}`);
      return [usualNames.get(known) ?? known, { code, english: names.get(code) }];
    }),
  );
};

/** What only one of both has. The service may also list what is no place at all: it has no usual name. */
const unpaired = (names, known) => [
  ...names.filter((name) => !known.has(name)).map((name) => `  ${name}: not in the list of the service`),
  ...[...known.keys()].filter((name) => name && !names.includes(name)).map((name) => `  ${name}: only in that list`),
];
const advice = 'If two of these are one place, write both names into scripts/addressNames.mjs.';
function refuse(reasons) {
  console.error(`Nothing was written, since provinces are missing:\n${reasons.join('\n')}\n${advice}`);
  process.exit(1);
}

const ownProvinces = (await getProvinces()).map(({ code, nameTh }) => ({ code, name: plain(nameTh) }));
const provinces = await listed('provinces?fields=code%2Cname');
const missing = unpaired(
  ownProvinces.map(({ name }) => name),
  provinces,
);
if (missing.length > 0) refuse(missing);

const leftOut = [];
const lines = [];
for (const province of ownProvinces) {
  const { code, english } = provinces.get(province.name);
  lines.push(`${code}|${english}|${province.name}`);
  const districts = await listed(`districts?fields=provinceCode%2Ccode%2Cname&provinceCode=${code}`, province.name);
  if (districts.size === 0) refuse([`  ${province.name}: the service lists no district of it`]);
  const ownDistricts = await getDistricts(province.code);
  const nameOf = ({ nameTh }) => `${province.name} ${plain(nameTh)}`;
  leftOut.push(...unpaired(ownDistricts.map(nameOf), districts));
  for (const district of ownDistricts) {
    const entry = districts.get(nameOf(district));
    if (!entry) continue;
    lines.push(` ${entry.code}|${entry.english}|${plain(district.nameTh)}`);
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
 * Codes of ${demo ? 'the demo' : service}
 */
export const thaiPlaces = \`
${lines.join('\n')}\`;
`,
);
if (leftOut.length > 0)
  console.warn(`Nobody can give an address in these districts:\n${leftOut.join('\n')}\n${advice}`);
await demo?.close();
