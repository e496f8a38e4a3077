import type { Language } from '@/shared/language';
import type { StyledPart } from '@/ui/applyTextStyle';

/**
 * Only the question and the answer are required. An entry has no id, so just its wording and its
 * position in the list tell it from the others.
 */
export interface FaqEntry {
  question: string;
  /** Places like "{0}" are filled by the styled parts. */
  answer: string;
  /**
   * The order counts: in the answer on buying a fund, the first part, "Funds", belongs to {0} and
   * the second, "Buy fund", to {1}. Adding or moving a place means changing this list too, in both
   * languages.
   */
  textStyle?: readonly StyledPart[];
  /** Each is a paragraph below the answer. */
  points?: readonly string[];
  /** The small print. */
  terms?: string;
}

/**
 * The numbers of the points are typed into the texts, so a point put in between means renumbering
 * those after it. Names of menu rows, such as Payment Information, Transaction History and
 * Application Settings, are written out here and not taken from the text tables of the settings.
 * When a row is renamed, the answers that send the reader there have to follow.
 */
export const faqEntries: Record<Language, readonly FaqEntry[]> = {
  english: [
    {
      question: 'How do I open a mutual fund account?',
      answer: 'Begin on the home page and follow its steps. You can stop after any step and go on later.',
      points: [
        '1. Find your risk level.',
        '2. Verify your identity through your bank or at a 7-\u2060Eleven.',
        '3. Fill in your application. We tell you when your account is open.',
      ],
    },
    {
      question: 'How do I buy a fund?',
      answer: 'Choose a fund under {0}, tap {1} and enter the amount. Then tap Buy now, or Add to cart to order later.',
      textStyle: [
        { style: 'bold', text: 'Funds' },
        { style: 'bold', text: 'Buy fund' },
      ],
    },
    {
      question: 'How can I pay for my orders?',
      answer:
        'With your bank’s app, by QR Code, or from a bank account that you have registered for automatic transfer. You find the limits and fees in the menu under Payment Information.',
    },
    {
      question: 'When will my order be carried out?',
      answer:
        'On its effective date, which you see before you confirm. The price is the fund’s NAV of that day, so it is not known yet when you order.',
      terms: 'Orders after the cut-off time of a fund are treated as orders of the next business day.',
    },
    {
      question: 'Can I cancel an order?',
      answer:
        'Yes, until the cut-off time of the fund. Open Transaction History in the menu, choose the order and cancel it there.',
    },
    {
      question: 'I have lost my phone. What should I do?',
      answer:
        'Call our Call Center at once to have your account suspended. Or log in on another phone, open Application Settings, then Registered Devices, and delete the lost phone: it will be logged out.',
    },
    {
      question: 'How do I change my email, mobile number or password?',
      answer: 'In the menu under Application Settings. We ask for your password first, so that nobody else can do it.',
    },
    {
      question: 'How do I delete my account?',
      answer:
        'In the menu under Application Settings. If you hold mutual funds or a provident fund with us, please contact the Call Center.',
    },
  ],
  thai: [
    {
      question: 'เปิดบัญชีกองทุนรวมได้อย่างไร',
      answer: 'เริ่มได้จากหน้าแรกแล้วทำตามขั้นตอน ท่านสามารถหยุดไว้และกลับมาทำต่อภายหลังได้',
      points: [
        '1. ประเมินระดับความเสี่ยงของท่าน',
        '2. ยืนยันตัวตนผ่านธนาคารหรือที่ 7-\u2060Eleven',
        '3. กรอกใบสมัครเปิดบัญชี เราจะแจ้งให้ทราบเมื่อบัญชีของท่านเปิดแล้ว',
      ],
    },
    {
      question: 'ซื้อกองทุนได้อย่างไร',
      answer: 'เลือกกองทุนที่เมนู {0} กด {1} แล้วระบุจำนวนเงิน จากนั้นกด ซื้อทันที หรือ เพิ่มลงตะกร้า เพื่อสั่งซื้อภายหลัง',
      textStyle: [
        { style: 'bold', text: 'กองทุน' },
        { style: 'bold', text: 'ซื้อกองทุนนี้' },
      ],
    },
    {
      question: 'ชำระเงินได้ทางใดบ้าง',
      answer:
        'ผ่านแอปธนาคาร QR Code หรือหักจากบัญชีธนาคารที่ท่านสมัครบริการหักบัญชีอัตโนมัติไว้ ดูวงเงินและค่าธรรมเนียมได้ที่เมนู ข้อมูลการชำระเงิน',
    },
    {
      question: 'รายการของท่านจะมีผลเมื่อใด',
      answer: 'รายการจะมีผลตาม “วันที่มีผล” ที่แอปแสดงก่อนท่านยืนยัน และใช้มูลค่าหน่วยลงทุน (NAV) ของวันนั้น ซึ่งยังไม่ทราบในขณะทำรายการ',
      terms: 'รายการหลังเวลาปิดรับคำสั่งของกองทุน จะถือเป็นรายการของวันทำการถัดไป',
    },
    {
      question: 'ยกเลิกรายการได้หรือไม่',
      answer: 'ได้ ก่อนเวลาปิดรับคำสั่งของกองทุน โดยเลือกรายการที่เมนู ประวัติการทำรายการ แล้วกดยกเลิก',
    },
    {
      question: 'โทรศัพท์หาย ต้องทำอย่างไร',
      answer:
        'กรุณาโทรแจ้งฝ่ายบริการลูกค้าทันทีเพื่อระงับการใช้งาน หรือเข้าสู่ระบบด้วยโทรศัพท์เครื่องอื่น ไปที่ ตั้งค่าแอปพลิเคชัน เลือก อุปกรณ์ที่ลง\u2060ทะเบียน แล้วลบเครื่องที่หาย เครื่องนั้นจะออกจากระบบ',
    },
    {
      question: 'เปลี่ยนอีเมล หมายเลขโทรศัพท์ หรือรหัสผ่านได้อย่างไร',
      answer: 'ที่เมนู ตั้งค่าแอปพลิเคชัน โดยเราจะขอรหัสผ่านของท่านก่อน เพื่อไม่ให้ผู้อื่นเปลี่ยนแทนท่านได้',
    },
    {
      question: 'ลบบัญชีได้อย่างไร',
      answer: 'ที่เมนู ตั้งค่าแอปพลิเคชัน หากท่านมีกองทุนรวมหรือกองทุนสำรองเลี้ยงชีพกับเรา กรุณาติดต่อฝ่ายบริการลูกค้า',
    },
  ],
};
