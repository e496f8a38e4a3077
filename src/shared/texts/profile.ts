import { textTable } from '../textTable';

export const mapEditProfile = textTable({
  edit: ['Profile', 'โปรไฟล์'],
  details: ['Details', 'รายละเอียด'],
  documents: ['Documents', 'เอกสาร'],
  personal: ['Personal Details', 'ข้อมูลส่วนตัว'], // not shown
  userName: ['Name', 'ชื่อ'], // not shown
  type: ['ID Type', 'ประเภทบัตรหลักฐาน'], // not shown
  number: ['ID No.', 'หมายเลขบัตรประชาชน'], // not shown
  userGender: ['Gender', 'เพศ'], // not shown
  birth: ['Date of Birth', 'วันเกิด'], // not shown
  mobile: ['Mobile No.', 'หมายเลขโทรศัพท์'], // not shown
  userNationality: ['Nationality', 'สัญชาติ'], // not shown
  marital: ['Marital Status', 'สถานภาพการสมรส'], // not shown
  tax: ['Tax Deduction', 'การหักภาษี'], // not shown
  contact: ['Contact Details', 'รายละเอียดการติดต่อ'], // not shown
  address1: ['Address Line 1', 'ที่อยู่1'], // not shown
  address2: ['Address Line 2', 'ที่อยู่2'], // not shown
  country: ['Country', 'ประเทศ'], // not shown
  occupationDetails: ['Occupation Details', 'รายละเอียดอาชีพ'], // not shown
  occupation: ['Occupation', 'อาชีพ'], // not shown
  monthly: ['Monthly Income', 'รายได้ต่อเดือน'], // not shown
  income: ['Source of Income', 'แหล่งที่มาของรายได้'], // not shown
  fund: ['Source of Fund', 'แหล่งเงินทุน'], // not shown
  workplace: ['Workplace Details', 'ข้อมูลที่ทำงาน'], // not shown
  company: ['Company Name', 'ชื่อบริษัท'], // not shown
  personalDocuments: ['Personal Documents', 'เอกสารส่วนตัว'],
  thaiID: ['Thai ID', 'บัตรประชาชน'], // not shown
  household: ['Household Registration', 'ทะเบียนบ้าน'],
  bankbook: ['Bankbook (Passbook)', 'สมุดบัญชีเงินฝาก (สมุดคู่ฝาก)'],
  redemption: ['This is the account to be used for funds redemption.', 'บัญชีที่จะใช้สำหรับการรับซื้อคืนหน่วยลงทุน'], // not shown
  thaiID_front: ['ID Card (Front side)', 'บัตรประชาชน (ด้านหน้า)'],
  thaiID_back: ['ID Card (Back side)', 'บัตรประชาชน (ด้านหลัง)'],
  pending: ['Pending', 'รอดำเนินการ'],
  approved: ['Approved', 'อนุมัติแล้ว'],
  rejected: ['Rejected', 'ไม่อนุมัติ'],
  inReview: ['In review', 'กำลังตรวจสอบ'],
  document: ['Document', 'เอกสารที่'], // its number follows
  passport: ['Passport', 'หนังสือเดินทาง'],
});

/** The cards that review a customer's information. */
export const personalInformationLabels = textTable({
  title: ['Title', 'คำนำหน้าชื่อ'],
  pleaseSpecify: ['Please specify', 'โปรดระบุ'],
  firstnameTH: ['Name in Thai', 'ชื่อภาษาไทย'],
  lastnameTH: ['Surname in Thai', 'นามสกุลภาษาไทย'],
  firstnameEN: ['Name in English', 'ชื่อภาษาอังกฤษ'],
  lastnameEN: ['Surname in English', 'นามสกุลภาษาอังกฤษ'],
  firstname: ['First Name', 'ชื่อ'],
  lastname: ['Last Name', 'นามสกุล'],
  idCard: ['ID Card', 'เลขบัตรประชาชน'],
  expiredDate: ['Expire Date', 'วันหมดอายุ'],
  laserCode: ['Laser Code', 'หมายเลขหลังบัตรประชาชน'],
  birthDate: ['Date of Birth', 'วันเกิด'],
  country: ['Country', 'ประเทศ'],
  issuingCountry: ['Issuing Country', 'ประเทศที่ออก'],
  mobile: ['Mobile Number', 'หมายเลขโทรศัพท์'],
  email: ['Email', 'E-อีเมล'],
  maritalStatus: ['Please select your marital status', 'โปรดเลือกสถานภาพของท่าน'],
  address: ['Address ', 'ที่อยู่'],
  province: ['Province', 'จังหวัด'],
  district: ['District/Amphur', 'เขต / อำเภอ'],
  subdistrict: ['Sub-district/Tambon', 'แขวง / ตำบล'],
  zipcode: ['Postal Code', 'รหัสไปรษณีย์'],
  mailingZipcode: ['Zip Code/Postal Code', 'รหัสไปรษณีย์'], // where the mail of an account from the earlier systems goes
  occupation: ['Occupation', 'อาชีพ'],
  businessType: ['Business Type', 'ประเภทธุรกิจ'],
  position: ['Job Position', 'ตำแหน่งงาน'],
  companyName: ['Company Name', 'ชื่อสถานที่ทำงาน'],
  monthInc: ['Monthly Income', 'รายได้ต่อเดือน'],
  sourceOfIncome: ['Source of Income', 'แหล่งที่มาของรายได้'],
  sourceofFund: ['Source of Fund', 'ประเทศของแหล่งที่มารายได้/เงินทุน'],
  asset: ['Asset Value', 'มูลค่าทรัพย์สิน'],
  purpostOfInvestment: ['Investment Objective', 'วัตถุประสงค์การลงทุน'],
  pleaseSelect: ['Please Select', 'โปรดเลือก'],
  edit: ['Edit', 'แก้ไขข้อมูล'],
});

/** What an application consists of. */
export const applicationSections = textTable({
  details: ['Personal Details', 'ข้อมูลส่วนตัว'],
  spouse: ['Family Details', 'ข้อมูลคู่สมรส'],
  card: ['Address on ID card', 'ที่อยู่ตามบัตรประชาชน'],
  passportAddress: ['Address on your document', 'ที่อยู่ตามเอกสาร'],
  home: ['Current Address', 'ที่อยู่ปัจจุบัน'],
  occupation: ['Source of Income', 'แหล่งที่มารายได้'],
  workplace: ['Workplace Address', 'ที่อยู่สถานที่ทำงาน'],
  mail: ['Mailing Address', 'ที่อยู่ในการจัดส่งเอกสาร'],
  account: ['Bank Details', 'ข้อมูลธนาคาร'],
  bankBook: ['Bankbook (Passbook)', 'สมุดบัญชี'],
  passport: ['Passport', 'หนังสือเดินทาง'],
  idCard: ['ID Card', 'บัตรประชาชน'],
  selfie: ['Take a photo with ID Card', 'ถ่ายรูปคู่บัตรประชาชน'],
  passportSelfie: ['Take a photo with passport', 'ถ่ายรูปคู่พาสปอร์ต'],
});

/** Under the read-only pages of an account. */
export const accountDetailNotes = textTable({
  1: ['If your information is incorrect, please contact the Call Center.', 'หากข้อมูลของท่านไม่ถูกต้อง กรุณาติดต่อฝ่ายบริการลูกค้า'],
});
