/*
 * Walks the customer through verification at a 7-Eleven counter, page by page, and then opens the
 * phone number and OTP step. This part supplies the texts, the pictures and the reporting, and
 * hands them to Tutorial, which calls `record` for taps and `onEnd` to go on. On opening, it also
 * stores the chosen channel, which other steps of the application read.
 */
import { useEffect } from 'react';
import counter from '@/assets/pictures/counter';
import { go } from '@/navigation/go';
import { storage } from '@/platform/storage';
import { activityLog, recordScreen, tapEvent } from '@/services/activity';
import { Tutorial } from './Tutorial';

/**
 * Together with `screen` this labels both the screen report and each tap, so they can be matched;
 * `screen` is also part of the words for the activity log.
 */
const section = 'kyc flow';
const screen = 'seven eleven tutorial';

/**
 * The heading for the tutorial as a whole; the pages below bring titles of their own.
 */
const title = { english: 'Identity Verification \nwith 7-Eleven', thai: 'ยืนยันตัวตนกับ\n7-Eleven' };
/**
 * The pages follow the order in which the customer acts: verify the phone, bring the card, have
 * the code scanned, insert the card, be photographed, return to the app, fill in the rest.
 * Pictures are passed separately, so a page added or moved here has to be checked against them.
 */
const pages = [
  {
    title: { english: 'Please verify your identity\nto get the QR Code ', thai: 'ยืนยันตัวตน\nเพื่อรับ QR Code' },
    text: {
      english:
        'After choosing identification\nverification via 7-Eleven, please fill up \nyour mobile number and verifying OTP \nto get the QR Code.',
      thai: 'หลังจากเลือกยืนยันตัวตนผ่าน 7-Eleven\nกรุณากรอกเบอร์โทรศัพท์และยืนยัน OTP\nเพื่อรับ QR Code',
    },
  },
  {
    title: {
      english: 'Please prepare your\nidentification card along \nwith a mobile device',
      thai: 'เตรียมบัตรประชาชนตัวจริง\nพร้อมโทรศัพท์มือถือ',
    },
    text: {
      english: 'To do an identity verification at\n7-Eleven all branches.',
      thai: 'เพื่อยืนยันตัวตนที่ \nร้านสะดวกซื้อ 7-Eleven ทุกสาขา',
    },
  },
  {
    title: { english: 'Scan the QR Code', thai: 'สแกน QR Code' },
    text: {
      english: 'Inform 7-Eleven staff to scan the QR Code and continue the identification verification process.',
      thai: 'แจ้งพนักงาน 7-Eleven เพื่อสแกน \nQR Code และเริ่มกระบวนการยืนยันตัวตน',
    },
  },
  {
    title: {
      english: 'Insert identification\ncard into the EDC machine',
      thai: 'เสียบบัตรประชาชน\nที่เครื่อง EDC',
    },
    text: {
      english: 'Verifying your identity and\npersonal information.',
      thai: 'เพื่อยืนยันตัวตนและตรวจสอบ\nข้อมูลส่วนบุคคล',
    },
  },
  {
    title: { english: 'Take a picture', thai: 'ถ่ายรูปเพื่อยืนยันตัวตน' },
    text: {
      english: 'System will verify your photo to \nidentify your identity.',
      thai: 'ระบบจะทำการตรวจสอบรูปถ่าย\nเพื่อทำการยืนยันตัวตน',
    },
  },
  {
    title: { english: 'Get back to Varnel TH application', thai: 'กลับมายัง Varnel TH App' },
    text: {
      english: 'Waiting for the result from 7-Eleven \nand continue the process.',
      thai: 'รอผลการยืนยันตัวตนจากผู้ให้บริการพิสูจน์และยืนยันตัวตนเพื่อดำเนินการต่อ',
    },
  },
  {
    title: { english: 'Fill out additional\ninformation', thai: 'กรอกข้อมูลเพิ่มเติม' },
    text: {
      english: 'Please fill up your personal \ninformation to open an account.',
      thai: 'กรอกข้อมูลและตรวจสอบข้อมูล\nเพื่อเปิดบัญชี',
    },
  },
];

/** What a tap is called, and what the activity log says of it. */
const taps = {
  back: ['icon chevron left', 'icon', `${screen} : icon chevron left`],
  skip: ['skip', 'secondary btn', `${screen} : skip`],
  next: ['next step tutorial', 'primary btn', undefined],
  end: ['next step tutorial', 'primary btn', 'tap_button: next step tutorial'],
} as const;
/**
 * Turns a kind of tap and a page number into a report. `next` on page 2 is sent as "next step
 * tutorial" with the location "tutorial2". `end` sends the same element and type, and differs by
 * its extra entry in the activity log.
 */
function record(tap: keyof typeof taps, page: number) {
  const [element, type, words] = taps[tap];
  tapEvent('tap_button', { section, screen, element, type, location: `tutorial${page}` });
  // `next` has no words, so moving from page to page leaves the activity log alone.
  if (words) activityLog(words, '');
}

/** How the identity is verified at the counter of a shop. */
export default function SevenEleven() {
  // Runs once per mount. The error dialog later reads this channel to name the screen in its
  // report: "NDID" gives one name, and "7-11", like other values, gives the counter's. The write
  // is not awaited, so the tutorial appears without delay.
  useEffect(() => {
    recordScreen(section, screen);
    storage.write('Account_Opening_Channel', '7-11');
  }, []);
  // Passes on the same "7-11" that was stored as the channel, so that the OTP form is told which
  // way the customer came.
  const next = () => go('otp_form', { message: '7-11' });
  return <Tutorial title={title} pages={pages} pictures={counter} record={record} onEnd={next} />;
}
