import { textTable } from '../textTable';
import { words } from './words';

/** Bank accounts for direct debit (ATS): the introduction, the list, the application. */
export const mapAtsSetup = textTable({
  apply: ['Apply for Automatic Transfer System (ATS)', 'สมัครบริการหักบัญชีอัตโนมัติ (ATS)'],
  description1: [
    'Pay for your funds and savings plans straight from your bank account.',
    'ชำระค่าซื้อกองทุนและแผนลงทุนประจำจากบัญชีธนาคารของท่านโดยตรง',
  ],
  readmore: ['Read more', 'อ่านเพิ่มเติม'], // not shown
  setup: ['Apply', 'สมัครบริการ'], // not shown
  account: ['Account', 'บัญชี'], // not shown
  newSetup: ['Apply now', 'สมัครบริการ'],
  upload: ['Upload your bank passbook', 'อัปโหลดสมุดบัญชีเงินฝากธนาคาร'],
  slip: ['First page of your bank passbook', 'หน้าแรกของสมุดบัญชีเงินฝากธนาคาร'],
  bankName: ['Bank Name', 'ธนาคาร'],
  bankAccNo: ['Account No.', 'เลขที่บัญชี'],
  bankAccName: ['Account Name', 'ชื่อบัญชี'],
  congratulations: words.congratulations, // not shown
  allset: words.allSet, // not shown
  at: words.at, // not shown
  notify: ['We’ll let you know once your account is approved.', 'เราจะแจ้งให้ท่านทราบเมื่อบัญชีได้รับการอนุมัติ'], // not shown
  rsp: words.savingsPlan, // not shown
  transaction: ['Transaction', 'รายการ'], // not shown
  number: ['No.', 'ลำดับ'], // not shown
  accNumber: ['Account No.', 'เลขที่บัญชี'],
  accName: ['Account Name', 'ชื่อบัญชี'], // not shown
  status: words.status,
  mustBeNumber: ['Please fill in numbers only', 'กรุณากรอกเฉพาะตัวเลข'],
  noSpecial: ['Special characters are not allowed', 'ไม่สามารถใช้อักขระพิเศษได้'], // not shown
  uploadFail: ['Upload failed. Please try again.', 'อัปโหลดไม่สำเร็จ กรุณาลองอีกครั้ง'], // not shown
  fullName: ['Account Name', 'ชื่อบัญชี'],
  creationDate: ['Application Date', 'วันที่สมัคร'], // not shown
  description2: [
    'Please have your bank passbook ready. You can use the account as soon as it has been approved.',
    'กรุณาเตรียมสมุดบัญชีเงินฝากธนาคาร ท่านจะใช้บริการได้เมื่อบัญชีได้รับการอนุมัติแล้ว',
  ],
  addNewAccount: ['Add account', 'เพิ่มบัญชี'],
  atsAccount: ['Automatic Transfer System (ATS)', 'หักบัญชีอัตโนมัติ (ATS)'],
});
export const atsSetup = Object.values(mapAtsSetup);

/** The table of accounts: its columns, then what the back end calls each status. */
export const atsTableTexts = textTable({
  no: ['No.', 'ลำดับ'],
  bankName: ['Bank Name', 'ธนาคาร'],
  accountNo: ['Account No.', 'เลขที่บัญชี'],
  accountName: ['Account Name', 'ชื่อบัญชี'],
  status: words.status,
  Approved: ['Approved', 'อนุมัติแล้ว'],
  Waiting: ['Pending', 'รอการอนุมัติ'],
  Rejected: ['Rejected', 'ไม่อนุมัติ'],
  Failed: ['Failed', 'ไม่สำเร็จ'],
  Cancel: ['Cancelled', 'ยกเลิกแล้ว'],
});
