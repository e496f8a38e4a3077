/*
 * Shows a four-page tutorial on proving one's identity through NDID and reports what the customer
 * does in it. Tutorial is given the titles, texts and pictures together with record, which takes a
 * kind of tap and a page number. The taps table turns these into an analytics event and, for every
 * kind but next, a line in the activity log. The end of the tutorial opens Disclaimer.
 */
import { useEffect } from 'react';
import digitalId from '@/assets/pictures/digital-id';
import { go } from '@/navigation/go';
import { activityLog, tapEvent } from '@/services/activity';
import { recordsOf } from '../records';
import { Tutorial } from '../Tutorial';

/**
 * Shared by the screen report, the tap events and the log lines, so a change here renames the page
 * in all three.
 */
const screen = 'ndid tutorial';
const records = recordsOf(screen);

const title = { english: 'Identity Verification\nwith NDID', thai: 'ยืนยันตัวตน\nด้วย NDID' };
const pages = [
  {
    title: { english: 'Select an identity provider', thai: 'เลือกผู้ให้บริการ' },
    text: {
      english:
        'Filling identification information in\norder to select an identity provider\nwhich you have already enrolled the\naccount and facial recognition.',
      thai: 'กรอกข้อมูลบัตรประชาชนของท่าน\nเลือกผู้ให้บริการที่ท่านเคยยืนยันตัวตนและ\nบันทึกภาพใบหน้า',
    },
  },
  {
    title: { english: 'Login to the identity provider\napplication', thai: 'เข้า Mobile App ของผู้ให้บริการ' },
    text: {
      english:
        'You will receive notification from\nidentity provider mobile application,\nplease login to verify your identity and\nconsent the form.',
      thai: 'เมื่อได้รับข้อความแจ้งเตือนจากผู้ให้บริการ \nเข้าแอปฯ ผู้ให้บริการ เพื่อยืนยันตัวตน\nและยินยอมให้ส่งข้อมูลให้ บลจ. วาร์\u2060เนล',
    },
  },
  {
    title: { english: 'Get back to Varnel TH\napplication', thai: 'กลับมายัง App Varnel TH' },
    text: {
      english: 'Waiting for the result from identity\nprovider and continue the process.',
      thai: 'รอผลการยืนยันตัวตนจากผู้ให้บริการพิสูจน์\nและยืนยันตัวตน เพื่อดำเนินการต่อ',
    },
  },
  {
    title: { english: 'Fill out additional\ninformation', thai: 'กรอกข้อมูลเพิ่มเติม' },
    text: {
      english: 'Please fill up your personal\ninformation to open an account.',
      thai: 'กรอกข้อมูลและตรวจสอบข้อมูล\nเพื่อเปิดบัญชี',
    },
  },
];

/** What a tap is called, its control, and what the activity log calls it. */
const taps = {
  back: ['next step tutorial', 'icon', 'next step tutorial'],
  skip: ['skip', 'ghost btn', 'skip'],
  next: ['next step tutorial', 'primary btn', undefined],
  end: ['next step tutorial', 'primary btn', 'skip'],
} as const;
/**
 * The third entry of the tuple decides on the log line. A back on page 2 sends the location
 * 'tutorial 2' and logs 'ndid tutorial 2 : next step tutorial', while next sends the event alone,
 * since its words are undefined.
 */
function record(tap: keyof typeof taps, page: number) {
  const [element, type, words] = taps[tap];
  tapEvent('tap_button', { section: 'kyc flow', screen, element, type, location: `tutorial ${page}` });
  if (words) activityLog(`${screen} ${page} : ${words}`, '');
}

/** How a bank vouches for its customer. */
export default function HowtoVerifyNDID() {
  // opened is made once with the module, so the effect needs no dependencies and reports the page
  // when it is mounted, not at later renders.
  useEffect(records.opened, []);
  return <Tutorial title={title} pages={pages} pictures={digitalId} record={record} onEnd={() => go('Disclaimer')} />;
}
