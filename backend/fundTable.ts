/**
 * The funds that have a story, one a line: code, English and Thai name, kind, risk level, NAV, months since it began,
 * return of three years, least first and next purchase, and what is special about it.
 */
export const fundTable = `
CASH|Daily Cash|เดลี่แคช|cash|1|13.2117|168|1.62|1000|500|recommended
CASHPLUS|Cash Plus|แคชพลัส|cash|1|11.0426|96|1.74|0.01|0.01|
TREASURY|Thai Treasury|ตั๋วเงินคลัง|cash|1|10.5418|61|1.51|1000|500|nophoto
USDCASH|US Dollar Money Market|ตลาดเงินดอลลาร์สหรัฐ|cash|2|10.9832|48|2.48|1000|500|currency
STFI|Short-Term Fixed Income|ตราสารหนี้ระยะสั้น|bond|4|12.0831|150|2.16|1000|500|recommended
BOND|Thai Government Bond|พันธบัตรไทย|bond|3|10.8812|132|2.94|1000|500|
STATE|State Enterprise Bond|ตราสารหนี้รัฐวิสาหกิจ|bond|3|10.7405|40|2.31|1000|500|
INCOME|Monthly Income|อินคัม|bond|4|11.2077|110|3.4|1000|500|dividend
CORP|Corporate Bond|หุ้นกู้เอกชน|bond|4|11.6349|88|3.12|5000|1000|
GBOND|Global Aggregate Bond|ตราสารหนี้โลก|global|5|9.8864|75|-0.42|1000|500|hedged
HIYIELD|Asian High Yield Bond|ตราสารหนี้ผลตอบแทนสูงเอเชีย|global|5|8.7419|70|-3.86|1000|500|dividend currency
BALINC|Balanced Income|สมดุลรายได้|mixed|5|11.2064|92|4.87|1000|500|recommended
GROWTH|Balanced Growth|สมดุลเติบโต|mixed|5|15.7719|140|6.02|1000|500|
FLEX|Flexible Allocation|ผสมยืดหยุ่น|mixed|5|12.3391|66|3.95|1000|500|
RETIRE35|Target Retirement 2035|เป้าหมายเกษียณ 2578|mixed|5|10.9127|30||1000|500|recommended
PROTECT|Capital Care|รักษาเงินต้น|mixed|4|10|54|0|10000|1000|
SET50|SET50 Index|เซ็ท 50|equity|6|19.3308|160|-1.84|1000|500|
DIV|Thai Dividend Equity|หุ้นไทยปันผล|equity|6|13.9054|126|3.71|1000|500|dividend
DIV-A|Thai Dividend Equity Accumulating|หุ้นไทยปันผล ชนิดสะสมมูลค่า|equity|6|14.8812|126|3.76|1000|500|
MIDCAP|Thai Mid Cap Equity|หุ้นไทยขนาดกลาง|equity|6|9.6627|84|-4.2|1000|500|
GOVERN|Thai Good Governance Equity|หุ้นไทยธรรมาภิบาล|equity|6|10.7751|58|1.12|1000|500|
BANKS|Thai Banking Sector|หุ้นกลุ่มธนาคาร|equity|7|12.0418|72|7.35|1000|500|
GTECH|Global Technology Equity|เทคโนโลยีโลก|global|7|18.4275|104|8.42|1000|500|currency
GHEALTH|Global Healthcare|เฮลธ์แคร์โลก|global|7|16.1142|98|5.26|1000|500|hedged
GQUALITY|Global Quality Equity|หุ้นคุณภาพทั่วโลก|global|6|14.5023|77|9.84|1000|500|recommended currency
USBLUE|US Blue Chip|หุ้นสหรัฐชั้นนำ|global|6|21.0677|118|12.61|1000|500|currency
JAPAN|Japan Select|หุ้นญี่ปุ่นคัดสรร|global|6|13.3384|82|10.27|1000|500|hedged
CHINA|China Opportunity|โอกาสหุ้นจีน|global|6|7.8815|79|-6.93|1000|500|currency
VIETNAM|Vietnam Equity|หุ้นเวียดนาม|global|7|11.4906|55|4.5|1000|500|currency
INDIA|India Growth|หุ้นอินเดียเติบโต|global|6|14.9288|63|11.05|1000|500|currency
CLEAN|Global Clean Energy|พลังงานสะอาดโลก|global|7|8.1043|52|-8.17|1000|500|currency
ROBOT|Automation and Robotics|หุ่นยนต์และระบบอัตโนมัติ|global|7|12.7719|26||1000|500|currency
PROP|Property and REIT Income|อสังหาริมทรัพย์และรีท|alt|8|9.4406|113|-1.23|1000|500|dividend
GOLD|Gold|โกลด์|alt|8|21.5081|150|14.73|1000|500|hedged
OIL|Oil|น้ำมัน|alt|8|5.3372|120|2.44|1000|500|currency noredeem
INFRA|Thai Infrastructure|โครงสร้างพื้นฐานไทย|alt|7|10.3319|60|2.87|50000|10000|dividend limited
SSF|Thai Equity SSF|หุ้นไทยเพื่อการออม|tax|6|11.0934|71|2.18|500|500|
SSFGLOBAL|Global Equity SSF|หุ้นทั่วโลกเพื่อการออม|tax|6|13.2204|68|9.41|500|500|currency
RMF|Balanced RMF|ผสมเพื่อการเลี้ยงชีพ|tax|5|12.6647|156|4.05|500|500|
RMFBOND|Fixed Income RMF|ตราสารหนี้เพื่อการเลี้ยงชีพ|tax|4|11.3408|130|2.02|500|500|
RMFGOLD|Gold RMF|โกลด์เพื่อการเลี้ยงชีพ|tax|8|15.9412|90|13.96|500|500|hedged
IDX50TSF-TSFX|SET50 Index for Long-Term Savings|เซ็ท 50 เพื่อการออมระยะยาว|tax|6|10.5526|20||500|500|fixed
ASIAINFRA|Asia Infrastructure Equity|โครงสร้างพื้นฐานเอเชีย|global|7|10|0||1000|500|offering recommended currency
AIFRONT|Artificial Intelligence Frontier|ปัญญาประดิษฐ์แห่งอนาคต|global|7|10|0||5000|1000|offering currency
TERM27|Fixed Term 2027|เทอมฟันด์ 2570|bond|4|10|0||10000|10000|soon
NEWGREEN|Thai Green Bond|พันธบัตรสีเขียวไทย|bond|3|10.0021|1||1000|500|launched nodocuments
OLDCLASS|Thai Equity Heritage|หุ้นไทยดั้งเดิม|equity|6|31.2206|150|1.09|1000|500|closed
PRIVATE|Private Credit|สินเชื่อนอกตลาด|alt|8|10.8102|22|||1000|nominimum
NODATE|European Recovery|ฟื้นตัวยุโรป|global|6|9.9217|44|3.3|1000|500|nodate currency
LEGACY|Legacy Income|เลกาซีอินคัม|bond|4|9.3155|149|0.35|1000|500|inactive
`;

/** Regions and themes, code and names: each pair is a fund, in a class for everybody's purpose. */
export const regions = `
TH|Thai|ไทย
US|US|สหรัฐ
EU|European|ยุโรป
JP|Japanese|ญี่ปุ่น
CN|Chinese|จีน
IN|Indian|อินเดีย
VN|Vietnamese|เวียดนาม
AS|ASEAN|อาเซียน
AX|Asia ex Japan|เอเชียไม่รวมญี่ปุ่น
EM|Emerging Markets|ตลาดเกิดใหม่
KR|Korean|เกาหลี
TW|Taiwanese|ไต้หวัน
LA|Latin American|ละตินอเมริกา
GL|World|โลก
`;
/** With the kind that a Thai one is, and the risk level. */
export const themes = `
EQ|Equity|หุ้น|equity|6
SC|Small Cap|หุ้นขนาดเล็ก|equity|6
VAL|Value Equity|หุ้นคุณค่า|equity|6
ESG|Sustainable Equity|หุ้นยั่งยืน|equity|6
TEC|Technology|เทคโนโลยี|equity|7
HLT|Health Care|สุขภาพ|equity|7
CON|Consumer|สินค้าบริโภค|equity|7
BAL|Balanced|ผสม|mixed|5
FI|Fixed Income|ตราสารหนี้|bond|4
REIT|REIT|รีท|alt|8
`;
export const classes = `
A|Accumulating|ชนิดสะสมมูลค่า
D|Dividend|ชนิดจ่ายเงินปันผล
R|Auto Redemption|ชนิดขายคืนอัตโนมัติ
E|Online|ชนิดช่องทางออนไลน์
I|Institutional|ชนิดผู้ลงทุนสถาบัน
SSF|SSF|ชนิดเพื่อการออม
RMF|RMF|เพื่อการเลี้ยงชีพ
`;
