import type { ConsentVersion } from '../src/services/types.ts';
import { alsoNew } from './customer.ts';
import { open, own, Refusal } from './service.ts';
import type { World } from './world.ts';

const me = '/customer/api/v1/me';

const taxNotice = {
  consentDetailTH: `<div>
<p>ตามประกาศของกรมสรรพากร ผู้ลงทุนที่ต้องการนำเงินลงทุนในกองทุนรวมเพื่อการออม (SSF) และกองทุนรวมเพื่อการเลี้ยงชีพ (RMF) ไปใช้สิทธิยกเว้นภาษีเงินได้ ต้องแจ้งความประสงค์ต่อบริษัทจัดการกองทุนก่อน</p>
<p>เมื่อท่านยินยอม ถือว่าท่าน</p>
<ul>
<li>ประสงค์จะใช้สิทธิสำหรับหน่วยลงทุน SSF และ RMF ทั้งหมดที่ซื้อกับบลจ. วาร์\u2060เนล</li>
<li>ยินยอมให้บริษัทส่งชื่อ เลขประจำตัวผู้เสียภาษี และจำนวนเงินลงทุนของท่านให้แก่กรมสรรพากร</li>
<li>จะปฏิบัติตามเงื่อนไขการลงทุนของกองทุน และทราบว่าหากผิดเงื่อนไขต้องคืนสิทธิประโยชน์ทางภาษี</li>
</ul>
<p><strong>หากไม่แจ้งความประสงค์ ท่านจะไม่สามารถนำเงินลงทุนไปใช้สิทธิทางภาษีได้</strong></p>
<p>ท่านสามารถเปลี่ยนคำตอบได้ทุกเมื่อที่เมนูการจัดการนโยบายส่วนบุคคล</p>
</div>`,
  consentDetailEN: `<div>
<p>The Revenue Department asks investors who want to deduct what they invest in Super Savings Funds (SSF) and Retirement Mutual Funds (RMF) from their taxable income to tell the management company first.</p>
<p>With your consent, you</p>
<ul>
<li>claim the deduction for all SSF and RMF units that you buy from Varnel Asset Management,</li>
<li>allow the company to send your name, your tax identification number and the amounts you invest to the Revenue Department,</li>
<li>will keep to the conditions of these funds, and know that the tax benefit must be returned if you break them.</li>
</ul>
<p><strong>Without this notice, your investments cannot be used for a tax deduction.</strong></p>
<p>You can change your answer at any time, under Privacy Policy Management.</p>
</div>`,
};

/** The texts of the others are part of the app. */
const details = [
  { consentDetailTH: 'ข้อตกลงและเงื่อนไขการใช้งาน', consentDetailEN: 'Terms of use' },
  { consentDetailTH: 'การเปิดเผยข้อมูลเพื่อการตลาด', consentDetailEN: 'Disclosure for marketing purposes' },
  { consentDetailTH: 'ข้อตกลงและเงื่อนไขกองทุนรวม', consentDetailEN: 'Fund terms and conditions' },
  taxNotice,
  { consentDetailTH: 'ข้อตกลงการใช้บริการ NDID', consentDetailEN: 'NDID terms and conditions' },
];

const versions = ({ consentVersions }: World): ConsentVersion[] =>
  details.map((detail, index) => ({
    consentTypeId: index + 1,
    consentVersion: `${consentVersions[index]}.0`,
    ...detail,
  }));

/** Only an answer to the text that is in force counts. */
const isCurrent = (world: World, { consentType, version }: { consentType: string; version: string }) =>
  versions(world)[Number(consentType) - 1]?.consentVersion === version;

export const consentRoutes = [
  open(`GET ${me}/consentVersion`, ({ world }) => versions(world)),
  alsoNew(`PUT ${me}/pdpa_v3`, ({ world, person, body }) => {
    if (!['1', '2'].includes(body.status)) throw new Refusal(400, { message: 'The answer is neither yes nor no.' });
    if (isCurrent(world, body)) person.consents[body.consentType] = body.status;
    return { data: { success: true } };
  }),
  own(`PUT ${me}/consentByConsentType`, ({ world, person, body }) => {
    const status = isCurrent(world, body) && person.consents[body.consentType];
    return { data: status ? { ...body, status } : 'No Consent' };
  }),
  /** A new text: everybody is asked anew. */
  open('POST /demo/consents/:type', ({ world, part }) => {
    const index = Number(part.type) - 1;
    if (!(index in details)) throw new Refusal(404);
    world.consentVersions[index] = (world.consentVersions[index] ?? 0) + 1;
    for (const { consents } of world.people) delete consents[part.type ?? ''];
    return versions(world)[index];
  }),
];
