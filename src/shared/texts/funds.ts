/*
 * Builds the bilingual texts for finding, filtering, holding and buying funds. Tables with named
 * keys are read by key; those with number keys are read by position, so a row's number is part of
 * its contract with the caller. Common wording comes from `words`, and the names of risk levels
 * from `riskLevelTexts`, both read while this module loads, so those modules must have been
 * evaluated first. Eight fund levels fold into five investor levels: 1 stays 1, 2 to 4 become 2, 5
 * becomes 3, 6 and 7 become 4, and 8 becomes 5.
 */
import { textTable } from '../textTable';
import { riskLevelTexts } from './topPanel';
import { words } from './words';

/**
 * Callers pick a row by its number, so inserting one in the middle would shift the meaning of the
 * rows after it; add new rows at the end. `Object.values` lists such whole-number keys in
 * ascending order wherever they are written, which here matches the order on the page.
 */
export const FundHeader = textTable({
  0: ['Mutual Funds', 'กองทุนรวม'],
  1: ['Filter', 'ตัวกรอง'],
});

/**
 * The category names are written out here and are not read from `fundCategoryTable`, so renaming a
 * category there leaves these rows as they were. Only `fund_fundName` follows `words`. The keys
 * are not whole numbers, so their order is the order of writing.
 */
export const mapFund = textTable({
  fund_buyFunds: ['Buy fund', 'ซื้อกองทุน'], // not shown
  fund_search: ['Search by fund name or code', 'ค้นหาชื่อหรือรหัสกองทุน'],
  fund_searchAndFilter: ['Search and filter', 'ค้นหาและตัวกรอง'], // not shown
  fund_fundName: words.fundName, // not shown
  fund_filters: ['Filter', 'ตัวกรอง'],
  fund_all: ['All', 'ทั้งหมด'],
  fund_moneyMarket: ['Money Market Fund', 'กองทุนตลาดเงิน'], // not shown
  fund_fixedIncome: ['Fixed Income Fund', 'กองทุนตราสารหนี้'], // not shown
  fund_mixedAssets: ['Mixed Assets Fund', 'กองทุนผสม'], // not shown
  fund_equity: ['Equity Fund', 'กองทุนตราสารทุน'], // not shown
  fund_alternatives: ['Alternative Fund', 'กองทุนทรัพย์สินทางเลือก'], // not shown
  fund_regionalAndGlobal: ['Regional & Global Fund', 'กองทุนต่างประเทศ'], // not shown
  fund_ltfRMF: ['TAX Saving Fund', 'กองทุนลดหย่อนภาษี'], // not shown
});

/**
 * Row 3 is only the start of a phrase: the caller adds the typed text and the quotation marks. Row
 * 2 has the same wording as `fieldTexts.nothingFound` but is its own entry, so a change to one
 * does not reach the other.
 */
export const FundSearch = textTable({
  0: ['Recommended searches', 'คำค้นหาแนะนำ'], // while some text is typed
  1: ['Try searching for', 'ลองค้นหา'],
  2: ['No Result Found', 'ไม่พบผลการค้นหา'],
  3: ['You searched for', 'ท่านค้นหา'], // what was typed follows, all in quotation marks
});

/** The list's modes, periods and filter. */
export const fundFilter = textTable({
  0: ['All', 'ทั้งหมด'],
  1: ['Recommended', 'แนะนำ'],
  2: ['By risk level', 'ตามระดับความเสี่ยง'],
  3: ['YTD', 'จากต้นปี'],
  4: ['1 yr', '1 ปี'],
  5: ['3 yrs', '3 ปี'],
  6: ['5 yrs', '5 ปี'],
  7: ['Since inception', 'ตั้งแต่จัดตั้ง'],
  8: ['Past performance does not guarantee future results.', 'ผลการดำเนินงานในอดีตมิได้เป็นสิ่งยืนยันถึงผลการดำเนินงานในอนาคต'],
  9: ['Fund category', 'ประเภทกองทุน'],
  10: ['Dividend policy', 'นโยบายการจ่ายเงินปันผล'],
  11: ['Risk level', 'ระดับความเสี่ยง'],
  12: ['Fund country', 'ประเทศที่ลงทุน'],
  13: ['Apply', 'ตกลง'],
  14: ['Reset', 'เริ่มใหม่'],
  15: ['All', 'ทั้งหมด'],
  16: ['Showing filtered funds', 'แสดงกองทุนตามตัวกรอง'],
  17: ['Clear filter', 'ล้างตัวกรอง'],
  18: ['Please select one option only', 'เลือกได้เพียง 1 ตัวเลือก'], // under the dividend policy
  19: [
    'Please understand a fund’s features, conditions of return and risks before you invest.',
    'ผู้ลงทุนควรทำความเข้าใจลักษณะสินค้า เงื่อนไขผลตอบแทน และความเสี่ยงก่อนตัดสิน\u2060ใจลงทุน',
  ],
});

/**
 * Row 0 ends without a space or a date, so the caller supplies both. Row 1 repeats the wording of
 * `fundFilter[1]` as a separate entry, and the two have to be edited together to stay alike.
 */
export const fundItem = textTable({
  0: ['As of', 'ณ วันที่'], // the date of the NAV follows
  1: ['Recommended', 'แนะนำ'],
});

/** The risk level of a fund, 1 to 8, in the words of the investor's levels. */
export const fundRiskLevelNames = {
  1: riskLevelTexts[1],
  2: riskLevelTexts[2],
  3: riskLevelTexts[2],
  4: riskLevelTexts[2],
  5: riskLevelTexts[3],
  6: riskLevelTexts[4],
  7: riskLevelTexts[4],
  8: riskLevelTexts[5],
} as const;

/** A held fund. */
export const mapFundCard = textTable({
  fundCard_NAV: ['NAV', 'NAV'], // not shown
  fundCard_annualized: ['Annualized return', 'ผลตอบแทนเฉลี่ยต่อปี'], // not shown
  fundCard_marketValue: words.marketValue,
  fundCard_costInvested: words.costInvested,
  fundCard_THB: words.thb, // not shown
  fundCard_noOfUnits: words.unitsHeld,
  fundCard_unrealisedProfit: words.unrealisedProfit, // not shown
  fundCard_pendingApproval: ['Waiting for Approval', 'รอผลอนุมัติ'], // not shown
  fundCard_applicationRejected: ['Not approved', 'ไม่อนุมัติ'], // not shown
  fundCard_applicationAllowed: ['Approved', 'อนุมัติแล้ว'], // not shown
  fundCard_regularSavingsPlan: words.savingsPlan, // not shown
  fundCard_consultantManaged: ['Managed by a consultant', 'ดูแลโดยที่ปรึกษาการลงทุน'], // not shown
  fundCard_topUp: ['Buy', 'ซื้อ'],
  fundCard_switch: ['Switch', 'สับเปลี่ยน'],
  fundCard_redeem: ['Redeem', 'ขาย'],
  fundCard_investmentAmount: ['Amount', 'จำนวนเงินลงทุน'],
  fundCard_propotion: ['Proportion', 'สัดส่วนการลงทุน'],
  fundCard_moreDetail: ['More details', 'รายละเอียดเพิ่มเติม'],
  fundCard_lessDetail: ['Less details', 'ย่อรายละเอียด'],
  fundCard_transaction: ['Transaction', 'ทำรายการ'],
  fundCard_fundInfo: ['Fund information', 'ข้อมูลกองทุน'],
});

/**
 * The amounts held use the same `words` rows as `mapFundCard`, which keeps the card and the fund's
 * details in step. `fundInfo_THB` and `fundInfo_oneTime` start from one row but become two
 * entries, so either can be reworded alone. The "(3 years)" in `fundInfo_annualizedReturn` is
 * fixed text: the figure beside it has to cover that period. `cartLimit` names no number, so the
 * size of the cart can change without touching it.
 */
export const mapFundInfo = textTable({
  fundInfo_prospectus: ['Prospectus', 'หนังสือชี้ชวน'],
  fundInfo_fundFactSheet: ['Fund fact sheet', 'หนังสือชี้ชวนส่วนสรุปข้อมูลสำคัญ'],
  fundInfo_productHighlight: ['Product highlight sheet', 'สรุปข้อมูลผลิตภัณฑ์'],
  fundInfo_information: ['Information', 'ข้อมูล'],
  fundInfo_performance: ['Performance', 'ผลการดำเนินงาน'],
  fundInfo_NAV: ['NAV per unit', 'มูลค่าหน่วยลงทุน (NAV)'],
  fundInfo_annualizedReturn: ['Annualized return (3 years)', 'ผลตอบแทนเฉลี่ยต่อปี (3 ปี)'],
  fundInfo_minInvestment: ['Minimum first purchase', 'ซื้อครั้งแรกขั้นต่ำ'],
  fundInfo_riskLevel: ['Risk level', 'ระดับความเสี่ยง'],
  fundInfo_THB: words.thb,
  fundInfo_oneTime: words.thb, // behind the minimum first purchase
  fundInfo_calendarYear: ['Calendar year return', 'ผลตอบแทนปีปฏิทิน'],
  fundInfo_howMuchInvest: ['How much would you like to invest?', 'ท่านต้องการลงทุนเท่าไร'],
  fundInfo_addToCart: ['Add to cart', 'เพิ่มลงตะกร้า'],
  fundInfo_save: ['Save', 'บันทึก'],
  fundInfo_removeFunds: ['Delete Fund', 'ลบกองทุน'],
  fundInfo_marketValue: words.marketValue,
  fundInfo_costInvested: words.costInvested,
  fundInfo_noOfUnits: words.unitsHeld,
  fundInfo_unrealisedProfit: words.unrealisedProfit,
  fundInfo_regularSavingsPlan: words.savingsPlan,
  fundInfo_transactionHistory: words.transactionHistory,
  fundInfo_setRegularSavings: ['Set up a savings plan', 'สร้างแผนลงทุนประจำ'], // not shown
  fundInfo_getHelp: ['Help', 'ช่วยเหลือ'], // not shown
  fundInfo_maxAmountForeigner: words.foreignerLimit,
  cartLimit: ['Your cart is full. Please delete a fund first.', 'ตะกร้ากองทุนเต็มแล้ว กรุณาลบกองทุนในตะกร้าก่อน'],
  sliderMin: ['Minimum', 'ขั้นต่ำ'],
  sliderMax: ['Maximum', 'สูงสุด'],
  fundInfo_manageRsp: ['Manage savings plan', 'จัดการแผนลงทุนประจำ'],
  SSF_RMF_investment_guide: words.taxSavingGuide,
});

/**
 * The two percent rows are units without a figure, and they differ in their base: one is a share
 * of the unit value, the other a yearly share of the NAV. `fundAccordion_NAV` is therefore no
 * substitute for `fundCard_NAV` or `fundInfo_NAV`, which are labels. The periods are spelled out
 * in English here, "3 years" against "3 yrs" in `fundFilter`, while the Thai is the same in both.
 */
export const mapFundAccordion = textTable({
  fundAccordion_InvestmentPolicy: ['Investment policy', 'นโยบายการลงทุน'],
  fundAccordion_fundNature: ['Fund profile', 'ข้อมูลทั่วไปของกองทุน'],
  fundAccordion_fees: ['Fees', 'ค่าธรรมเนียม'],
  fundAccordion_fundPerformance: ['Fund performance', 'ผลการดำเนินงานกองทุน'],
  fundAccordion_topHoldings: ['Top holdings', 'หลักทรัพย์ที่ลงทุนสูงสุด'],
  fundAccordion_range: ['Range', 'ช่วงเวลา'],
  fundAccordion_sinceInception: ['Since inception', 'ตั้งแต่จัดตั้ง'],
  fundAccordion_oneYear: ['1 year', '1 ปี'], // not shown
  fundAccordion_threeYear: ['3 years', '3 ปี'],
  fundAccordion_feeToUnitholder: ['Fees charged to the unitholder', 'ค่าธรรมเนียมที่เรียกเก็บจากผู้ถือหน่วยลงทุน'],
  fundAccordion_feeToFund: ['Fees charged to the fund', 'ค่าธรรมเนียมที่เรียกเก็บจากกองทุน'],
  fundAccordion_unitValue: ['% of the unit value', '% ของมูลค่าหน่วยลงทุน'],
  fundAccordion_NAV: ['% of the NAV per year', '% ต่อปีของมูลค่าทรัพย์สินสุทธิ (NAV)'],
});
