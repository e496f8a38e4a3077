import { thaiPlaces } from './thaiPlaces';

/** A sub-district of Thailand with all that it lies in. The codes are those of the customer service. */
export interface ThaiAddress {
  province_code: string;
  province_th: string;
  province_en: string;
  district_code: string;
  district_th: string;
  district_en: string;
  sub_district_th: string;
  sub_district_en: string;
  zipcode: string;
}

function read() {
  const table: ThaiAddress[] = [];
  let province = {} as Pick<ThaiAddress, 'province_code' | 'province_th' | 'province_en'>;
  let district = {} as Pick<ThaiAddress, 'district_code' | 'district_th' | 'district_en'>;
  for (const line of thaiPlaces.trim().split('\n')) {
    const [code = '', english = '', thai = ''] = line.trim().split('|');
    if (line.startsWith('  ')) {
      table.push({ ...province, ...district, sub_district_th: thai, sub_district_en: english, zipcode: code });
    } else if (line.startsWith(' ')) district = { district_code: code, district_th: thai, district_en: english };
    else province = { province_code: code, province_th: thai, province_en: english };
  }
  return table;
}

/** Large: import it when an address is to be filled in, never at start-up. */
export const thaiAddressTable: readonly ThaiAddress[] = read();

type Names = Partial<Record<'province' | 'district' | 'subDistrict' | 'zipCode', string | null>>;

/** "เขตพระนคร" and "พระนคร" are one. */
const plain = (name?: string | null) =>
  (name ?? '').replace(/^\s*(จังหวัด|อำเภอ|เขต|ตำบล|แขวง|จ\.|อ\.|ต\.)\s*/, '').trim();
const entry = (code: string, value: string) => ({ code, value });

/** Places that are known by their Thai names as entries of the lists. A name that is not found stays empty, and what lies in it. */
export function placesNamed({ province, district, subDistrict, zipCode }: Names) {
  const inProvince = thaiAddressTable.filter((row) => row.province_th === plain(province));
  const inDistrict = inProvince.filter((row) => row.district_th === plain(district));
  const row = inDistrict.find((each) => each.sub_district_th === plain(subDistrict));
  const code = row?.zipcode ?? inDistrict.find((each) => each.zipcode === zipCode)?.zipcode;
  const [first] = inProvince;
  const [second] = inDistrict;
  return {
    province: first ? entry(first.province_code, first.province_th) : null,
    district: second ? entry(second.district_code, second.district_th) : null,
    subDistrict: row?.sub_district_th ?? '',
    zipCode: code ? entry(code, code) : null,
  };
}
