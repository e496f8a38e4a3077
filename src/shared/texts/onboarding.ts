import { textTable } from '../textTable';
import { words } from './words';

/** Where another identity provider would not help, only another method is left. */
const tryMethod = (code: number) =>
  [
    `Your identity could not be verified by NDID. Please select another verification method. (${code})`,
    `ไม่สามารถยืนยันตัวตนของท่านด้วย NDID ได้ กรุณาเลือกวิธียืนยันตัวตนอื่น (${code})`,
  ] as const;

/**
 * Offers two ways on, because a different provider may still succeed where this one failed. Both
 * languages end with a blank and the code in round brackets, so `tryProvider(30300)` closes with
 * "(30300)" in each; screens depend on that ending, so keep it last. The code stands in the key
 * and in the argument and nothing ties the two, so change them together. Neighbouring codes can
 * differ: 40200 uses `tryMethod` while 40300 uses this helper. `as const` keeps a fixed pair
 * instead of a `string[]`. Both helpers are constants called while the table is built, so they
 * must stay above it.
 */
const tryProvider = (code: number) =>
  [
    `The provider you selected could not verify your identity. Please select another provider or another verification method. (${code})`,
    `ผู้\u2060ให้\u2060บริการที่ท่านเลือกไม่สามารถยืนยันตัวตนของท่านได้ กรุณาเลือกผู้\u2060ให้\u2060บริการอื่น หรือเลือกวิธียืนยันตัวตนอื่น (${code})`,
  ] as const;

/** Opening an account: identity, personal details, declarations, NDID. The legal paragraphs stand in `legalParagraphs`. */
export const mapOnboarding = textTable({
  // Words and buttons
  yes: ['Yes', 'ใช่'],
  no: ['No', 'ไม่'],
  ok: ['Ok', 'ตกลง'],
  next: ['Next', 'ถัดไป'],
  confirm: ['Confirm', 'ยืนยัน'], // not shown
  save: ['Save', 'บันทึก'],
  cancel: ['Cancel', 'ยกเลิก'],
  submitButton: ['Submit', 'ส่ง'],
  resetButton: ['Reset', 'เริ่มใหม่'],
  retake: ['Retake photo', 'ถ่ายภาพใหม่'],
  resend: ['Resend', 'ส่งอีกครั้ง'],
  wordOr: ['Or', 'หรือ'],
  Accept: ['Accept', 'ยอมรับ'], // not shown
  // One sentence in three runs: agree, terms, harvel. The English has its blanks already
  agree: ['I have read and I agree to the ', 'ข้าพเจ้าได้อ่านและยอมรับ'],
  want: ['Yes, please', 'ต้องการ'], // not shown
  notwant: ['No, thank you', 'ไม่ต้องการ'], // not shown
  verify: ["Let's verify", 'ยืนยันตัวตนของท่าน'],
  create: [
    'Please create a password for your future transactions. It must be a combination of both letters and numbers, and 8 to 12 characters long. Special characters are allowed. Your password is case-sensitive.',
    'โปรดสร้างรหัสผ่านเพื่อการทำธุรกรรมครั้งต่อไป รหัสผ่านจะต้องมีทั้งตัวอักษรและตัวเลข โดยมีความยาวตั้งแต่ 8-12 ตัวอักษร ทั้งนี้ ท่านสามารถใช้อักขระพิเศษได้ โดยระบบจะตรวจสอบรหัสแยกตามตัวอักษรพิมพ์ใหญ่และพิมพ์เล็ก',
  ],
  scan: ['Fill personal information, occupation, address and bank book', 'กรอกข้อมูลส่วนตัว ที่อยู่ อาชีพ และสมุดบัญชี'],
  // The number follows
  step: ['Step', 'ขั้นตอนที่'],
  // Before the application and after it
  instruction: ['Open an account in 4 steps', 'เปิดบัญชีได้ใน 4 ขั้นตอน'],
  Example: ['Example', 'ตัวอย่าง'],
  ClicktoSee: ['See an example', 'ดูภาพตัวอย่าง'],
  Learnmore: ['Learn more', 'ศึกษาเพิ่มเติม'],
  thai: ['Thai', 'ไทย'],
  foreigner: ['Foreigner', 'ต่างชาติ'],
  whatNationality: ['Select your nationality', 'โปรดระบุสัญชาติ'],

  // Terms, consents and documents
  read: ['Please read our terms and conditions', 'โปรดอ่านข้อตกลงและเงื่อนไข'],
  terms: ['Terms & Conditions', 'ข้อตกลงการใช้บริการ'],
  investment: words.investorGuide,
  ltf: words.taxSavingGuide,
  suitability: words.suitability,
  disclaimer: words.disclaimer,
  privacyNotice: words.privacyNotice, // not shown
  regulations: [
    'Under Thailand’s anti-money-laundering (AMLA) regulations, we need to see your original passport, not a copy. Please show it to the Client Service Department at the Varnel Asset Management office in Bangkok. We can then approve your account.',
    'ตามกฎหมายป้องกันและปราบปรามการฟอกเงิน กรุณาติดต่อสำนักงานวาร์\u2060เนลในกรุงเทพฯ และแสดงหนังสือเดินทางตัวจริง (ไม่ใช่สำเนา) ต่อฝ่ายบริการลูกค้า เพื่อประกอบการอนุมัติเปิดบัญชี',
  ],
  regulationsTitle: ['Identity verification\nfor foreigners', 'การยืนยันตัวตน\nสำหรับชาวต่างชาติ'],
  acceptTermsAndConditions: [
    'I have read and I agree to the NDID Terms and Conditions',
    'ข้าพเจ้าได้อ่านและยอมรับข้อตกลงและเงื่อนไขการใช้บริการของ NDID',
  ],
  PleasereadTerms: ['Please read our terms\nand conditions', 'กรุณาอ่านข้อตกลง\nและเงื่อนไข'],
  harvel: [' of Varnel Asset Management', 'ของบริษัทหลักทรัพย์จัดการกองทุน วาร์\u2060เนล เรียบร้อยแล้ว'],
  ndidTermsAndConditions: ['NDID Terms and Conditions', 'ข้อตกลงและเงื่อนไขการใช้บริการของ NDID'],

  // Sign-up and security
  secure: ['Secure your account with a password', 'ปกป้องบัญชีของท่านด้วยรหัสผ่าน'],
  emailPlaceholder: ['Email', 'อีเมล์'],
  passwordPlaceholder: ['Password', 'รหัสผ่าน'],
  confirmPasswordPlaceholder: ['Confirm Password', 'ยืนยันรหัสผ่าน'],
  introTitle: ['Plan your investments\nstep by step,\nfrom today', 'เริ่มวางแผนการลงทุน\nอย่างเป็นขั้นตอน\nได้ตั้งแต่วันนี้'],
  // Between a picture and the link
  Thisappsecure: [' This app is secure. ', ' แอปนี้ปลอดภัย '],
  Ourapp: ['How our app keeps your data safe', 'แอปของเราดูแลข้อมูลของท่านอย่างไร'],
  Mobileprotected: [
    'On your phone, your password is kept only in the phone’s secure storage. It is never kept in plain text.',
    'รหัสผ่านของท่านจะถูกเก็บไว้ในพื้นที่จัดเก็บข้อมูลที่ปลอดภัยของโทรศัพท์เท่านั้น และจะไม่ถูกเก็บในรูปแบบที่ผู้อื่นอ่านได้',
  ],
  Mobilesecured: [
    'Whenever the app exchanges data with us, the data is encrypted.',
    'ข้อมูลทั้งหมดที่รับส่งระหว่างแอปกับเราจะถูกเข้ารหัส',
  ],
  internalsecure: [
    'Within our company, your data is open only to the people who need it to serve you.',
    'ภายในบริษัท เฉพาะผู้ที่มีหน้าที่ให้บริการท่านเท่านั้นที่เข้าถึงข้อมูลของท่านได้',
  ],
  reality: ['Start investing with Varnel', 'เริ่มลงทุนกับวาร์\u2060เนล'],
  tellus: ['Confirm your identity and fill information', 'ยืนยันตัวตนและกรอกข้อมูล'],

  // The way to an account
  requestForAccount: ['Request for opening account with Varnel ', 'เปิดบัญชีลงทุนออนไลน์กับ Varnel'],
  approval: ['Approval', 'การอนุมัติ'],
  submitApplication: ['Submit an application', 'ส่งใบสมัคร'],
  wait3to5: ['Please wait for approval within \n1 business day', 'โปรดรออนุมัติภายใน 1 วันทำการ'],
  payment: ['Open account successfully', 'เปิดบัญชีสำเร็จ'],
  PaymentStep4: ['You can start investing right away', 'ท่านสามารถเริ่มลงทุนได้ทันที'],
  processWithin: ['Please complete this within', 'กรุณาดำเนินการภายใน'],
  verifyDocument: ['Verify your document', 'ยืนยันเอกสาร'],
  verifyYourDocument: ['Please verify your document', 'กรุณายืนยันเอกสารของท่าน'],
  visitOffice: ['Please show the original passport at our office', 'กรุณาแสดงหนังสือเดินทางตัวจริงที่สำนักงานของเรา'],
  lastlyConfirm: [
    'Lastly, please confirm all your details before submitting',
    'ขั้นตอนสุดท้าย โปรดยืนยันราย\u2060ละเอียดของท่านทั้งหมดก่อนส่ง',
  ],
  acknowledgeTrue: [
    'I acknowledge that all personal information provided by me are true and correct.',
    'ข้าพเจ้ารับรองว่าข้อมูลส่วนบุคคลทั้งหมดที่ข้าพเจ้าให้ไว้เป็นความจริงและถูกต้อง',
  ],
  customerSign: ["Customer's Signature", 'ลายมือชื่อของลูกค้า'],
  tapHere: ['Tap Here to Sign', 'แตะที่นี่เพื่อลงชื่อ'],
  tapToSign: ['Tap Here to Sign', 'แตะที่นี่เพื่อลงชื่อ'],
  pleaseWait: ['Please wait a moment\nWe are processing your details', 'โปรดรอสักครู่\nเรากำลังประมวลผลข้อมูลของท่าน'],

  // Identity capture
  scanThaiID: ['Please scan or upload your Thai ID card', 'โปรดสแกนหรืออัพโหลดบัตรประชาชนของท่าน'],
  scanFront: ['Scan or upload the FRONT of your ID card', 'สแกนหรืออัพโหลดหน้าบัตรประชาชนของท่าน'],
  scanBack: ['Scan or upload the BACK of your ID card', 'สแกนหรืออัพโหลดหลังบัตรประชาชนของท่าน'],
  scanPassport: ['Please scan or upload your passport', 'โปรดสแกนหรืออัพโหลดพาส\u2060ปอร์ตของท่าน'],
  scanFirstPage: ['Scan or upload the FIRST PAGE of your passport', 'สแกนหรืออัพโหลดหน้าแรกของพาส\u2060ปอร์ต'],
  // Two lines of one title
  takePhoto: ['Take a photo of', 'กรุณาถ่ายรูป'], // not shown
  takePhoto2: ['your identification card', 'บัตรประชาชนของท่าน'], // not shown
  takePhotoFront: ['Please take a photo on the\nfront of your ID card', 'ถ่ายภาพบัตรประชาชน\nด้านหน้า'],
  takePhotoFrontdetail: [
    'Make sure you take a photo with a\nclear background and all the\ninformation on the ID card.',
    'ถ่ายรูปหน้าบัตรประชาชนบนพื้นหลังสีขาว\nให้เห็นข้อมูลทุกส่วนชัดเจน',
  ],
  takePhotoFront2: ['Take a photo of the front of your ID card', 'ถ่ายภาพบัตรประชาชนด้านหน้า'],
  PhotoofID: ['ID card photo\n(Front side)', 'รูปถ่ายบัตรประชาชน\n(ด้านหน้า)'],
  takePhotoBack: ['Please take a photo on the\nback of your ID card', 'ถ่ายภาพบัตรประชาชน\nด้านหลัง'],
  takePhotoBackdetail: [
    'Make sure you take a photo with a\nclear background and all the\ninformation on the ID card.',
    'ถ่ายรูปหลังบัตรประชาชนบนพื้นหลังสีขาว\nให้เห็นข้อมูลทุกส่วนชัดเจน',
  ],
  takePhotoBack2: ['Take a photo of the back of your ID card', 'ถ่ายภาพบัตรประชาชนด้านหลัง'],
  PhotoofIDback: ['ID card photo\n(Back side)', 'รูปถ่ายบัตรประชาชน\n(ด้านหลัง)'],
  PleaseSelfie: ['Please take a selfie with\nyour ID card', 'ถ่ายรูปท่านถือบัตรประชาชน'],
  PleaseSelfiedetail: [
    'Make sure you take a photo with a\nclear face and all the information on\nthe ID card.',
    'กรุณาถ่ายรูปหน้าตรง พร้อมถือบัตร\nประชาชนของท่าน โดยต้องเห็นใบหน้า\nและข้อมูลทุกส่วนบนบัตรอย่างชัดเจน',
  ],
  TakeaPicture: [
    'Hold the card below your chin. Your face and the card must both be clear.',
    'ถือบัตรไว้ใต้คาง ให้เห็นใบหน้าและข้อมูลบนบัตรอย่างชัดเจน',
  ],
  TakephotoIDcard: ['Take a photo of you with\nyour ID card', 'ถ่ายภาพของท่านกับบัตรประชาชน\nเพื่อยืนยันตัวตน'],
  TakingPicture: ['Take your profile picture', 'ถ่ายภาพโปรไฟล์ของท่าน'],
  passportId: ['Passport No.', 'เลขหนังสือเดินทาง'],
  idNumber: ['ID No.', 'หมายเลขบัตรประชาชน'],

  // Personal details
  personalDetails: ['Personal Details', 'ข้อมูลส่วนตัว'],
  completePersonalDetails: ['Please complete your personal details', 'โปรดกรอกข้อมูลส่วนตัวของท่าน'],
  completeIdentityCardDetails: ['Please fill in ID card information', 'กรุณากรอกข้อมูลตาม\nบัตรประชาชน'],
  personalDetailsName: ['First Name in English', 'ชื่อภาษาอังกฤษ'],
  firstNameTh: ['First Name in Thai', 'ชื่อภาษาไทย'],
  lastNameTh: ['Last Name in Thai', 'นามสกุลภาษาไทย'],
  firstNameGeneric: ['First Name', 'ชื่อ'],
  lastNameGeneric: ['Last Name', 'นามสกุล'],
  lastName: ['Last Name in English', 'นามสกุลภาษาอังกฤษ'],
  personalDetailsIDNumber: ['Thai ID', 'เลขที่บัตรประชาชน'],
  personalDetailsExpire: ['Expire Date', 'วันหมดอายุ'],
  personalDetailsLazer: ['Lazer Code', 'หมายเลขหลังบัตร(12 หลัก)'],
  personalDetailsGender: ['Gender', 'เพศ'],
  personalDetailsDOB: ['Date of Birth', 'วันเกิด'],
  dateOfBirth: ['Date of Birth', 'วันเกิด'],
  personalDetailsNationality: ['Nationality', 'สัญชาติ'],
  personalDetailsMobileNo: ['Mobile No.', 'หมายเลขโทรศัพท์'],
  personalDetailsMarital: ['Marital Status', 'สถานภาพการสมรส'],

  // Addresses
  address: [
    'Client Service Department\nVarnel Asset Management, Bangkok',
    'ฝ่ายบริการลูกค้า\nบริษัทหลักทรัพย์จัดการกองทุน วาร์\u2060เนล กรุงเทพมหานคร',
  ],
  addressTitle: ['Varnel Asset Management office address:', 'ที่อยู่สำนักงานวาร์\u2060เนล :'],
  residentialDetails: ['Address on ID Card', 'ที่อยู่ตามบัตรประชาชน'],
  residentialRegistration: ['Workplace Address', 'ที่อยู่ที่ทำงาน'],
  personalDetailsResidential: ['Address on ID Card', 'ที่อยู่ตามบัตรประชาชน'],
  personalDetailsCorrespondence: [
    'Is your correspondence address the same as your residence registration address?',
    'ที่อยู่ปัจจุบันของท่านคือที่อยู่เดียวกับที่อยู่ตามทะเบียนบ้านหรือไม่',
  ],
  personalDetailsCountry: ['Country', 'ประเทศ'],
  personalDetailsAddr1: ['Address Line 1', 'ที่อยู่1'],
  personalDetailsAddr2: ['Address Line 2', 'ที่อยู่2'],
  personalDetailsSubdistrict: ['Sub-district/Tamboon', 'ตำบล'],
  personalDetailsDistrict: ['District/Amphur', 'อำเภอ'],
  personalDetailsProvince: ['Province', 'จังหวัด'],
  personalDetailsZipcode: ['Zip Code', 'รหัสไปรษณีย์'],
  contactDetails: ['Contact Details', 'รายละเอียดการติดต่อ'],

  // Occupation
  occupationDetails: ['Occupation Details', 'รายละเอียดอาชีพ'],
  completeOccupationDetails: ['Please complete your occupation details', 'โปรดกรอกราย\u2060ละเอียดอาชีพของท่าน'],
  occupation: ['Occupation', 'อาชีพ'],
  occupation_occupationOther: ['Occupation (please specify)', 'อาชีพ (โปรดระบุ)'],
  occupation_businessOther: ['Business Type', 'ประเภทธุรกิจ'],
  monthlyIncome: ['Monthly Income', 'รายได้ต่อเดือน'],
  sourceIncome: ['Source of Income', 'แหล่งที่มาของรายได้'],
  sourceFund: ['Source of Fund', 'แหล่งเงินทุน'],
  companyName: ['Company Name', 'ชื่อบริษัท'],
  workplaceDetails: ['Workplace Details', 'ข้อมูลที่ทำงาน'],

  // Family
  familyDetails: ['Family Details', 'ข้อมูลครอบครัว'],
  completeFamilyDetails: [
    'Please complete your family details (if applicable)',
    'โปรดกรอกข้อมูลสมาชิกครอบครัวของท่าน (ถ้ามี)',
  ],
  spouseDetails: ["Spouse's Details", 'ข้อมูลคู่สมรส'],
  spouseFirstName: ['Spouse’s First Name', 'ชื่อคู่สมรส'],
  spouseLastName: ['Spouse’s Last Name', 'นามสกุลคู่สมรส'],
  spouseIDNO: ['Spouse’s ID No.', 'หมายเลขบัตรประชาชนคู่สมรส'],
  // The ordinal stands before an English text and behind a Thai one, here and in every childs… text
  childsDetails: ["Child's Details", 'ข้อมูลบุตรคนที่'],
  childsFirstName: ['Child’s First Name', 'ชื่อบุตรคนที่'],
  childsLastName: ['Child’s Last Name', 'นามสกุลบุตรคนที่'],
  childsIDNO: ['Child’s ID No.', 'หมายเลขบัตรประชาชนบุตรคนที่'],
  childsDateBirth: ['Child’s Date of Birth', 'วันเกิดบุตรคนที่'],
  addChild: ['Add child', 'เพิ่มข้อมูลบุตร'],

  // Declarations
  readThrough: [
    'Please read through carefully and answer all the following questions',
    'โปรดอ่านอย่างละเอียดและตอบคำถามต่อไปนี้ทั้งหมด',
  ],
  eventAllNo: ['If every answer is No, please tick this box', 'หากทุกคำตอบคือ “ไม่” กรุณาเลือกช่องนี้'],
  usStatus: ['Are you a U.S. person?', 'ท่านมีสถานะเป็นบุคคลอเมริกันหรือไม่'],
  usCitizen: ['Are you a U.S. citizen?', 'ท่านเป็นพลเมืองอเมริกันหรือไม่'],
  GreenCard: [
    'Do you hold a U.S. permanent-resident card, such as a Green Card?',
    'ท่านถือบัตรผู้มีถิ่นที่อยู่ถาวรในสหรัฐอเมริกา เช่น กรีนการ์ด (Green Card) หรือไม่',
  ],
  usTax: ['Are you a U.S. resident for tax purposes?', 'ท่านมีสถานะเป็นผู้มีถิ่นที่อยู่ในสหรัฐอเมริกาเพื่อวัตถุประสงค์ในการเก็บภาษีหรือไม่'],
  BornInUS: [
    'Were you born in the U.S. or a U.S. territory, but have legally surrendered your U.S. citizenship?',
    'ท่านเกิดในสหรัฐอเมริกาหรือดินแดนของสหรัฐอเมริกา แต่ได้สละความเป็นพลเมืองอเมริกันโดยสมบูรณ์ตามกฎหมายแล้วหรือไม่',
  ],
  relatedPolitically: [
    'Are you a politically exposed person, or a family member or close associate of one?',
    'ท่านเป็นบุคคลที่มีสถานภาพทางการเมือง หรือเป็นสมาชิกในครอบครัวหรือผู้ใกล้ชิดของบุคคลดังกล่าวหรือไม่',
  ],
  moneyLaundering: [
    'Have you ever been charged with or convicted of money laundering?',
    'ท่านเคยถูกดำเนินคดีหรือถูกตัดสินว่ากระทำความผิดเกี่ยวกับการฟอกเงินหรือไม่',
  ],
  terrorism: [
    'Have you ever given support to terrorism, or been named as doing so?',
    'ท่านเคยให้การสนับสนุนการก่อการร้าย หรือเคยถูกระบุชื่อว่าเกี่ยวข้องกับการก่อการร้ายหรือไม่',
  ],
  lawsuit: ['Are you involved in a lawsuit, or facing one?', 'ท่านมีคดีความอยู่ในขณะนี้ หรือกำลังจะถูกฟ้อง\u2060ร้องหรือไม่'],
  deniedTransactions: [
    'Has a financial institution ever refused to carry out a transaction for you?',
    'ท่านเคยถูกสถาบันการเงินปฏิเสธการทำรายการหรือไม่',
  ],

  // Documents and bank account
  pleaseUploadDocuments: ['Please upload the following documents', 'กรุณาอัพโหลดเอกสารต่อไปนี้'],
  pleaseUploadDocuments_optional: [
    'Please upload the following documents (if applicable)',
    'กรุณาอัพโหลดเอกสารต่อไปนี้ (ถ้ามี)',
  ],
  creditCardStatement: ['Household Registration / Credit Card Statement', 'ทะเบียนบ้าน/ใบแจ้งยอดบัตรเครดิต'],
  bankDetails: ['Bank Details', 'รายละเอียดธนาคาร'],
  bankName: ['Bank Name', 'ธนาคาร'],
  accountName: ['Account Name', 'ชื่อบัญชี'],
  accountNumber: ['Account No.', 'เลขที่บัญชี'],
  bankPassbook: ['Bank Passbook', 'สมุดบัญชีเงินฝากธนาคาร'],
  bankBook: ['Bankbook (Passbook)', 'สมุดบัญชีเงินฝาก (สมุดคู่ฝาก)'],
  fundsRedemption: ['This is the account to be used for funds redemption.', 'บัญชีที่จะใช้สำหรับการรับซื้อคืนหน่วยลงทุน'],

  // One-time code
  digitCodeMobile: [
    'Please enter the 6-digit OTP\nThe code was sent to the number',
    'โปรดป้อนรหัส 6 หลักที่เราส่งไปที่หมายเลขโทรศัพท์ของท่าน.',
  ],

  // NDID
  viaNDID: ['Identity verification by NDID', 'ยืนยันตัวตนด้วยบริการ NDID'],
  // The code follows
  referenceNO: ['Reference Code : ', 'รหัสอ้างอิง : '],
  toProceedVerify: [
    'Please keep this code to check your request with your identity provider. Tap Ok to continue.',
    'กรุณาจดจำรหัสนี้ไว้เพื่อตรวจสอบกับผู้\u2060ให้\u2060บริการยืนยันตัวตน และกดตกลงเพื่อดำเนินการต่อ',
  ],
  listOfBanks: ['Please select an identity provider', 'กรุณาเลือกผู้ให้บริการ\nยืนยันตัวตน'],
  confrimAccountOpening: ['Confirm account opening', 'ยืนยันการเปิดบัญชี'],
  youHereByConfirm: [
    'You confirm that you wish to open an account with Varnel and to verify your identity with this provider.',
    'ท่านยืนยันความประสงค์ที่จะเปิดบัญชีกับวาร์\u2060เนล และยืนยันตัวตนกับผู้\u2060ให้\u2060บริการรายนี้',
  ],
  verificationBank: ['Identity provider', 'ผู้ให้บริการยืนยันตัวตน'],
  verifyIdentity: ['Please verify your identity', 'กรุณายืนยันตัวตน'],
  forPurposeOf: ['To open an account with Varnel', 'เพื่อเปิดบัญชีกับวาร์\u2060เนล'],
  // The code and the closing bracket follow
  transactionRef: [' (Ref. ', ' (รหัสอ้างอิง '],
  verifyYourIdentification: [
    'Please open the app of the provider you selected and approve the request.',
    'กรุณาเข้าแอปของผู้\u2060ให้\u2060บริการที่ท่านเลือก เพื่อยืนยันตัวตน',
  ],
  idpChoose: [
    'The provider you selected could not verify your identity.',
    'ผู้\u2060ให้\u2060บริการที่ท่านเลือกไม่สามารถยืนยันตัวตนของท่านได้',
  ],
  RegisterMethod: ['Select another verification method', 'เลือกวิธียืนยันตัวตนอื่น'],
  SelectAnoBank: ['Select another identity provider', 'เลือกผู้ให้บริการอื่น'],
  Contactcustomer: ['Please contact Customer Service', 'กรุณาติดต่อฝ่ายบริการลูกค้า'],
  NdidSelectIpdByCustomerText1: ['Providers you have already enrolled with', 'ผู้ให้บริการที่ท่านเคยยืนยันตัวตนแล้ว'],
  NdidSelectIpdByCustomerText2: [
    'You will verify your identity in the app of the provider you select.',
    'ท่านจะยืนยันตัวตนผ่านแอปของผู้\u2060ให้\u2060บริการที่ท่านเลือก',
  ],
  NdidSelectIpdByCustomerText3: ['Can’t find your provider?', 'ไม่พบผู้ให้บริการที่ท่านต้องการ?'],
  NdidSelectIpdByCustomerText4: [
    'Please select a provider whose app you already use. It may ask you to enrol for NDID first.',
    'กรุณาเลือกผู้\u2060ให้\u2060บริการที่ท่านใช้แอปอยู่แล้ว ผู้\u2060ให้\u2060บริการอาจขอให้ท่านลงทะเบียน NDID ก่อน',
  ],
  weHaveCancelled: ['Your request has been cancelled', 'ยกเลิกคำขอยืนยันตัวตนแล้ว'],
  pleaseChooseAgain: ['Please select an identity provider again.', 'กรุณาเลือกผู้ให้บริการยืนยันตัวตนอีกครั้ง'],
  notCancelled: ['We are unable to proceed', 'ไม่สามารถดำเนินการต่อได้'],
  weCannotComplete: [
    'Your identity verification cannot be completed at the moment. Please try again later.',
    'ไม่สามารถยืนยันตัวตนของท่านได้ในขณะนี้ กรุณาลองใหม่อีกครั้งในภายหลัง',
  ],
  verySorry: ['We are very sorry but we are unable to proceed with your application.', 'ขออภัย ท่านไม่สามารถดำเนินการต่อได้'],

  // NDID errors, by code: screens read the code at the end and leave it out when they show the text
  errorCode30000: tryMethod(30000),
  errorCode30200: tryMethod(30200),
  errorCode30300: tryProvider(30300),
  errorCode30400: tryMethod(30400),
  errorCode30500: tryProvider(30500),
  errorCode30510: tryProvider(30510),
  errorCode30520: tryProvider(30520),
  errorCode30530: tryProvider(30530),
  errorCode30600: tryMethod(30600),
  errorCode30610: tryMethod(30610),
  errorCode30700: tryMethod(30700),
  errorCode30800: tryMethod(30800),
  errorCode30900: tryMethod(30900),
  errorCode31100: tryProvider(31100),
  errorCode31200: tryProvider(31200),
  errorCode31300: tryProvider(31300),
  errorCode31400: tryProvider(31400),
  errorCode31500: tryProvider(31500),
  errorCode31600: tryProvider(31600),
  errorCode40000: tryProvider(40000),
  errorCode40200: tryMethod(40200),
  errorCode40300: tryProvider(40300),
  errorCode40400: tryProvider(40400),
  errorCode40500: tryProvider(40500),
});
