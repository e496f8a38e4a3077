/** Each row: code|English|ไทย. */

export const genders = `
M|Male|ชาย
F|Female|หญิง`;

/**
 * The text starts with a line break right after the backtick, so splitting it on line breaks gives
 * an empty first entry before `1|Thai ID card`.
 */
export const documentTypes = `
1|Thai ID card|บัตรประชาชน
2|Passport|หนังสือเดินทาง`;

/**
 * Codes are unique only within their own list: `M` is Married here but Male in `genders`, so a
 * stored code needs its list to be read.
 */
export const maritalStatuses = `
M|Married|สมรส
S|Single|โสด`;

/** Up to 006 without a place of work; 009, 014 and 015 have a kind of business. */
export const occupations = `
001|Student|นักเรียน / นักศึกษา
002|Homemaker|พ่อบ้าน / แม่บ้าน
003|Retired|เกษียณอายุ
004|Not employed|ว่างงาน
005|Private investor|นักลงทุน
006|Monk or member of the clergy|พระภิกษุ / นักบวช
007|Government officer|ข้าราชการ
008|State enterprise employee|พนักงานรัฐวิสาหกิจ
009|Business owner|เจ้าของกิจการ
010|Company employee|พนักงานบริษัทเอกชน
011|Doctor or nurse|แพทย์ / พยาบาล
012|Teacher or lecturer|ครู / อาจารย์
013|Soldier or police officer|ทหาร / ตำรวจ
014|Self-employed|อาชีพอิสระ
015|Family business|ธุรกิจครอบครัว
016|Farmer|เกษตรกร
017|Lawyer or judge|นักกฎหมาย / ผู้พิพากษา
018|Politician|นักการเมือง
099|Other|อื่นๆ`;

/**
 * Codes are text of uneven width, `01` to `11` and then `199`. Turned into a number, `01` becomes
 * 1 and no longer matches its row.
 */
export const businessTypes = `
01|Retail and wholesale|ค้าปลีก / ค้าส่ง
02|Food and beverages|อาหารและเครื่องดื่ม
03|Agriculture|เกษตรกรรม
04|Manufacturing|การผลิต
05|Construction and property|ก่อสร้างและอสังหาริมทรัพย์
06|Hotels and travel|โรงแรมและการท่องเที่ยว
07|Transport and logistics|ขนส่งและโลจิสติกส์
08|Information technology|เทคโนโลยีสารสนเทศ
09|Professional services|บริการวิชาชีพ
10|Antiques and jewellery|ค้าของเก่าและอัญมณี
11|Foreign exchange|แลกเปลี่ยนเงินตราต่างประเทศ
199|Other|อื่นๆ`;

/**
 * Bands meet without overlapping in whole baht: 15,000 belongs to 301 and 15,001 to 302. Labels
 * contain commas, so only `|` can separate fields.
 */
export const monthlyIncomes = `
301|Up to 15,000 baht|ไม่เกิน 15,000 บาท
302|15,001–30,000 baht|15,001–30,000 บาท
303|30,001–50,000 baht|30,001–50,000 บาท
304|50,001–100,000 baht|50,001–100,000 บาท
305|100,001–500,000 baht|100,001–500,000 บาท
306|500,001–1,000,000 baht|500,001–1,000,000 บาท
307|More than 1,000,000 baht|มากกว่า 1,000,000 บาท`;

/**
 * Other has no shared code: it is 207 here, 099 in `occupations` and 199 in `businessTypes`.
 */
export const sourceOfIncomes = `
201|Salary|เงินเดือน
202|Own business|ธุรกิจส่วนตัว
203|Savings|เงินออม
204|Investments|การลงทุน
205|Pension|เงินเกษียณอายุ
206|Inheritance|มรดก
207|Other|อื่นๆ`;

/**
 * Rows carry a fourth field, the bank's short name, such as `BBL` for 002. Codes have gaps, as
 * from 006 to 011, so a row's position cannot stand in for its code.
 */
export const banks = `
002|Bangkok Bank|ธนาคารกรุงเทพ|BBL
004|Kasikornbank|ธนาคารกสิกรไทย|KBANK
006|Krung Thai Bank|ธนาคารกรุงไทย|KTB
011|TMB Bank|ธนาคารทหารไทย|TMB
014|VUD Bank|ธนาคารวีอุด|VUD
022|Torvik Bank|ธนาคารทอร์วิค|TORVIK
024|United Overseas Bank|ธนาคารยูโอบี|UOB
025|Bank of Ayudhya|ธนาคารกรุงศรีอยุธยา|BAY
030|Government Savings Bank|ธนาคารออมสิน|GSB
033|Government Housing Bank|ธนาคารอาคารสงเคราะห์|GHB
034|Bank for Agriculture and Agricultural Co-operatives|ธนาคารเพื่อการเกษตรและสหกรณ์การเกษตร|BAAC
067|TISCO Bank|ธนาคารทิสโก้|TISCO
069|Kiatnakin Bank|ธนาคารเกียรตินาคิน|KKP
073|Land and Houses Bank|ธนาคารแลนด์ แอนด์ เฮ้าส์|LHB`;
