import { textTable } from '../textTable';

export const LanguageRiskAssessment = textTable({
  0: ['Risk Assessment', 'แบบประเมินความเสี่ยง'],
  1: ['Find the risk level that suits you', 'ค้นหาระดับความเสี่ยงที่เหมาะกับท่าน'],
});

/** Model portfolios by the investor's risk level, the same words in both languages. */
export const riskProfileNames = ['', 'Very Conservative', 'Conservative', 'Income', 'Balance', 'Growth'] as const;

/** 1 to 5 describe a level, and what the fund list shows for it by risk level. */
export const RiskResults = textTable({
  0: ['Risk not assessed', 'ความเสี่ยงไม่ได้รับการประเมิน'],
  1: [
    'You prefer to keep your money safe and accept a low return for it. Under “By risk level”, the fund list shows you Thai money market funds.',
    'ท่านให้ความสำคัญกับความปลอดภัยของเงินต้น และยอมรับผลตอบแทนในระดับต่ำได้ รายการกองทุน “ตามระดับความเสี่ยง” จะแสดงกองทุนตลาดเงินในประเทศ',
  ],
  2: [
    'You accept a little risk for a steady return. Under “By risk level”, the fund list shows you money market funds, in Thailand and abroad.',
    'ท่านยอมรับความเสี่ยงได้เล็กน้อยเพื่อผลตอบแทนที่สม่ำเสมอ รายการกองทุน “ตามระดับความเสี่ยง” จะแสดงกองทุนตลาดเงินทั้งในและต่างประเทศ',
  ],
  3: [
    'You accept that your investment rises and falls at times, to earn more over the years. Under “By risk level”, the fund list shows you money market and government bond funds.',
    'ท่านยอมรับความผันผวนได้เป็นครั้งคราว เพื่อโอกาสรับผลตอบแทนที่สูงขึ้นในระยะยาว รายการกองทุน “ตามระดับความเสี่ยง” จะแสดงกองทุนตลาดเงินและกองทุนพันธบัตรรัฐบาล',
  ],
  4: [
    'You accept high risk for a high return over the long term. Under “By risk level”, the fund list shows you money market and fixed income funds; equity funds are under “All”.',
    'ท่านยอมรับความเสี่ยงสูงได้ เพื่อโอกาสรับผลตอบแทนสูงในระยะยาว รายการกองทุน “ตามระดับความเสี่ยง” จะแสดงกองทุนตลาดเงินและกองทุนตราสารหนี้ ส่วนกองทุนตราสารทุนอยู่ใน “ทั้งหมด”',
  ],
  5: [
    'You accept very high risk, including large losses, for the highest return. Under “By risk level”, the fund list shows you money market, fixed income and mixed assets funds; all other kinds are under “All”.',
    'ท่านยอมรับความเสี่ยงสูงมาก รวมถึงโอกาสขาดทุนจำนวนมาก เพื่อผลตอบแทนสูงสุด รายการกองทุน “ตามระดับความเสี่ยง” จะแสดงกองทุนตลาดเงิน กองทุนตราสารหนี้ และกองทุนผสม ส่วนกองทุนประเภทอื่นอยู่ใน “ทั้งหมด”',
  ],
  6: ['This Is Not Me', 'นี่ไม่ใช่ฉัน'],
  7: ['Learn More', 'อ่านเพิ่มเติม'],
});

/** How the assessment comes to its result. */
export const mapRiskProfileCalculate = textTable({
  customerRiskProfile: ['How your risk level is calculated', 'วิธีคำนวณระดับความเสี่ยง'],
  part1: ['1.', '1.'],
  scoringCriteria: ['Scoring', 'เกณฑ์การให้คะแนน'],
  totalPoint: [
    'Each answer gives 1 to 4 points. The points of all your answers make your total score.',
    'แต่ละคำตอบมีคะแนน 1 ถึง 4 คะแนน เมื่อรวมคะแนนของทุกคำตอบจะได้คะแนนรวมของท่าน',
  ],
  notCalculated: [
    'The questions on derivatives and on foreign-exchange risk are used for guidance only and give no points.',
    'คำถามเรื่องสัญญาซื้อขายล่วงหน้าและความเสี่ยงจากอัตราแลกเปลี่ยนใช้ประกอบการให้คำแนะนำเท่านั้น ไม่นำมาคิดคะแนน',
  ],
  pointsCalculate1: [
    'Where a question allows several answers, only the answer with the highest score counts.',
    'สำหรับคำถามที่ตอบได้หลายข้อ จะใช้เฉพาะคำตอบที่มีคะแนนสูงสุด',
  ],
  pointsCalculate2: [
    'The higher your total score, the higher the risk you can accept.',
    'คะแนนรวมยิ่งสูง หมายถึงท่านยอมรับความเสี่ยงได้มากขึ้น',
  ],
  part2: ['2.', '2.'],
  calculationCondition: ['Total score and risk level', 'คะแนนรวมและระดับความเสี่ยง'],
  part3: ['3.', '3.'],
  suitabilityAssessment: ['What suits your risk level', 'การลงทุนที่เหมาะกับแต่ละระดับ'],
  assetAllocation: ['Example of asset allocation', 'ตัวอย่างการจัดสัดส่วนการลงทุน'],
});

/** A service has not taken the answers, or the level that they lead to. */
export const notSaved = {
  english: 'We are unable to process your request. Please try again.',
  thai: 'ไม่สามารถบันทึกข้อมูลได้\nกรุณาลองใหม่อีกครั้ง',
};
/** The same for a customer of the web platform. */
export const notSavedFernlink = {
  english: 'Failed to save risk result for fernlink user(E02)',
  thai: 'ไม่สามารถบันทึกค่าความเสี่ยง สำหรับลูกค้า Fernlink (E02)',
};
