import type { TextEntry } from '../language';

type Texts = readonly [english: string, thai: string];

const entry = ([english, thai]: Texts): TextEntry => ({ english, thai });
const question = (title: Texts, answers: readonly Texts[], notification?: Texts) => ({
  question: entry(title),
  /** The first gives one point, the next two, and so on. */
  answers: answers.map(entry),
  /** What the question is limited to. */
  notification: notification && entry(notification),
});

/** The risk assessment. The last two questions are answered with no or yes and give no points. */
export const riskQuestions = [
  question(
    ['How old are you?', 'ปัจจุบันท่านอายุเท่าไร'],
    [
      ['60 years or older', 'ตั้งแต่ 60 ปีขึ้นไป'],
      ['45 to 59 years', '45 ถึง 59 ปี'],
      ['35 to 44 years', '35 ถึง 44 ปี'],
      ['Under 35 years', 'ต่ำกว่า 35 ปี'],
    ],
  ),
  question(
    [
      'How much of your income goes into debts and regular expenses?',
      'ท่านมีภาระหนี้สินและค่าใช้จ่ายประจำคิดเป็นสัดส่วนเท่าใดของรายได้ทั้งหมด',
    ],
    [
      ['Over 75%', 'มากกว่า 75%'],
      ['50% to 75%', '50% ถึง 75%'],
      ['25% to 50%', '25% ถึง 50%'],
      ['Under 25%', 'น้อยกว่า 25%'],
    ],
  ),
  question(
    ['What is your financial situation today?', 'สถานภาพทางการเงินของท่านในปัจจุบันเป็นอย่างไร'],
    [
      ['I own less than I owe', 'มีทรัพย์สินน้อยกว่าหนี้สิน'],
      ['I own as much as I owe', 'มีทรัพย์สินเท่ากับหนี้สิน'],
      ['I own more than I owe', 'มีทรัพย์สินมากกว่าหนี้สิน'],
      ['My savings already cover my retirement', 'มีเงินออมเพียงพอสำหรับชีวิตหลังเกษียณแล้ว'],
    ],
  ),
  question(
    [
      'What have you invested in, or know well? Choose all that apply.',
      'ท่านเคยลงทุนหรือมีความรู้ในทรัพย์สินประเภทใดบ้าง (เลือกได้มากกว่า 1 ข้อ)',
    ],
    [
      ['Bank deposits', 'เงินฝากธนาคาร'],
      ['Government bonds or their funds', 'พันธบัตรรัฐบาล หรือกองทุนรวมพันธบัตรรัฐบาล'],
      ['Debentures or fixed income funds', 'หุ้นกู้ หรือกองทุนรวมตราสารหนี้'],
      ['Shares, equity funds or other risky assets', 'หุ้นสามัญ กองทุนรวมหุ้น หรือสินทรัพย์อื่นที่มีความเสี่ยงสูง'],
    ],
  ),
  question(
    ['How long can you do without this money?', 'ท่านคาดว่าจะไม่มีความจำเป็นต้องใช้เงินลงทุนนี้นานเท่าใด'],
    [
      ['Under 1 year', 'ไม่เกิน 1 ปี'],
      ['1 to 2 years', '1 ถึง 2 ปี'],
      ['3 to 5 years', '3 ถึง 5 ปี'],
      ['Over 5 years', 'มากกว่า 5 ปี'],
    ],
  ),
  question(
    ['What is your main aim?', 'วัตถุประสงค์หลักในการลงทุนของท่านคืออะไร'],
    [
      ['To keep my money safe, with a small steady return', 'เงินต้นต้องปลอดภัย และได้รับผลตอบแทนสม่ำเสมอแม้จะไม่สูง'],
      ['A steady return, with a little risk', 'ได้รับผลตอบแทนสม่ำเสมอ โดยอาจเสี่ยงต่อการสูญเสียเงินต้นได้บ้าง'],
      ['A higher return, with more risk', 'ได้รับผลตอบแทนสูงขึ้น โดยอาจเสี่ยงต่อการสูญเสียเงินต้นได้มากขึ้น'],
      [
        'The highest return in the long run, with the highest risk',
        'ได้รับผลตอบแทนสูงสุดในระยะยาว โดยอาจเสี่ยงต่อการสูญเสียเงินต้นส่วนใหญ่',
      ],
    ],
  ),
  question(
    ['Which of these could you accept most easily?', 'ท่านยอมรับผลตอบแทนและผลขาดทุนแบบใดได้มากที่สุด'],
    [
      ['1: a gain of 2.5%, no loss', 'แบบที่ 1: กำไร 2.5% โดยไม่ขาดทุน'],
      ['2: a gain up to 7%, a loss up to 1%', 'แบบที่ 2: กำไรสูงสุด 7% แต่อาจขาดทุนได้ถึง 1%'],
      ['3: a gain up to 15%, a loss up to 5%', 'แบบที่ 3: กำไรสูงสุด 15% แต่อาจขาดทุนได้ถึง 5%'],
      ['4: a gain up to 25%, a loss up to 15%', 'แบบที่ 4: กำไรสูงสุด 25% แต่อาจขาดทุนได้ถึง 15%'],
    ],
  ),
  question(
    [
      'How do you feel about investments that can gain a lot and lose a lot?',
      'ท่านรู้สึกอย่างไรกับการลงทุนที่มีโอกาสได้กำไรสูง แต่ก็มีโอกาสขาดทุนสูงเช่นกัน',
    ],
    [
      ['Anxious: I am afraid of a loss', 'กังวลและตื่นตระหนก กลัวขาดทุน'],
      ['Uneasy, but I can follow it', 'ไม่สบายใจ แต่พอเข้าใจได้บ้าง'],
      ['I understand it and accept some ups and downs', 'เข้าใจและยอมรับความผันผวนได้ในระดับหนึ่ง'],
      ['Unconcerned: the long run is what counts', 'ไม่กังวล และหวังผลตอบแทนที่จะเพิ่มขึ้นในระยะยาว'],
    ],
  ),
  question(
    ['What drop in value would worry you?', 'ท่านจะเริ่มกังวลเมื่อมูลค่าเงินลงทุนลดลงในสัดส่วนเท่าใด'],
    [
      ['5% or less', 'ไม่เกิน 5%'],
      ['Over 5%, up to 10%', 'มากกว่า 5% ถึง 10%'],
      ['Over 10%, up to 20%', 'มากกว่า 10% ถึง 20%'],
      ['Over 20%', 'มากกว่า 20%'],
    ],
  ),
  question(
    [
      'You invested 100,000 baht last year. Now it is worth 85,000 baht. What do you do?',
      'หากปีที่แล้วท่านลงทุนไป 100,000 บาท ปีนี้มูลค่าลดลงเหลือ 85,000 บาท ท่านจะทำอย่างไร',
    ],
    [
      ['I sell everything', 'ขายเงินลงทุนทั้งหมด'],
      ['I move a part into safer investments', 'เปลี่ยนบางส่วนไปลงทุนในทรัพย์สินที่เสี่ยงน้อยลง'],
      ['I keep it and wait for better days', 'ถือต่อไป และรอให้มูลค่ากลับคืนมา'],
      ['I invest more to lower the average cost', 'ลงทุนเพิ่มเพื่อเฉลี่ยต้นทุน'],
    ],
  ),
  question(
    [
      'Derivatives and structured notes can pay a high return. If they fail, you can lose all your money and have to pay more. Can you accept that?',
      'สัญญาซื้อขายล่วงหน้าและหุ้นกู้ที่มีอนุพันธ์แฝงอาจให้ผลตอบแทนสูง แต่หากล้มเหลว ท่านอาจสูญเงินลงทุนทั้งหมดและต้องชำระเงินเพิ่ม ท่านยอมรับได้หรือไม่',
    ],
    [
      ['No', 'ไม่ได้'],
      ['Yes', 'ได้'],
    ],
    [
      'Apply only to investment in derivatives and structure note',
      'ใช้เฉพาะที่จะมีการลงทุนในสัญญาซื้อขายล่วงหน้า (อนุพันธ์) และหุ้นกู้ที่มีอนุพันธ์แฝงโดยตรงเท่านั้น',
    ],
  ),
  question(
    [
      'Besides the risk of the investment, can you accept the risk of exchange rates?',
      'นอกจากความเสี่ยงในการลงทุนแล้ว ท่านยอมรับความเสี่ยงด้านอัตราแลกเปลี่ยนได้หรือไม่',
    ],
    [
      ['No', 'ไม่ได้'],
      ['Yes', 'ได้'],
    ],
    ['Apply only to offshore investment', 'ใช้เฉพาะที่จะมีการลงทุนในต่างประเทศ'],
  ),
];
