import { randomUUID } from 'node:crypto';
import type { PvdCompany, PvdSubFund } from '../src/services/types.ts';
import { localNumber } from '../src/shared/mobileNumber.ts';
import { pattern_email } from '../src/shared/patterns.ts';
import { isTaken, tellOfChange } from './contacts.ts';
import { isConverting } from './earlier.ts';
import { refusal } from './fundRefusals.ts';
import { historyOf, membershipFor, membershipOf } from './memberships.ts';
import { isRightWith, keepsNumber } from './otp.ts';
import { community, mainFundNamed, mainFunds, portfolioOf, subFunds } from './pension.ts';
import type { Earlier, Person } from './person.ts';
import { askerOf, atMostTen, endLinks, hintAt, lacksCode, prove, tooLate } from './proofs.ts';
import { type Call, listOf, open, own, Refusal, type Route } from './service.ts';
import { fundGuideline, fundProfileOf, fundQuestions, toleranceOf } from './suitability.ts';
import type { World } from './world.ts';

const me = '/customer/api/v1/me';
const fund = '/pvd/api/v1/B2cPvd';

/** What the fund has of a member, where it isn't the record of a customer. */
interface Entry {
  /** The customer, by user name. */
  of?: string;
  /** Who has yet to join the app: by this ID card, or this passport. */
  paper?: string;
  name?: string;
  /** The web platform knows them. */
  FernlinkExist?: 'Y';
  OKTA_Exist?: 'N';
  FernlinkUser?: string;
  Email?: string;
  Email_Dummy_Flag?: 'Y';
}

/** The members of the demo's fund, by their employee codes. Their company is DEMO, their reference R and that code. */
const register: Readonly<Record<string, Entry>> = {
  1001: { paper: '1100000000164', name: 'สมาชิก หนึ่ง', Email: 'one@example.com' },
  1002: { paper: '1100000000172', name: 'สมาชิก สอง', Email: 'two@example.com', FernlinkExist: 'Y' },
  1004: { paper: '1100000000016', name: 'มะลิ ศรีสุข', Email: 'mali@example.com' },
  1005: { paper: '210441753', name: 'Emma Larsen', Email: 'emma@example.com' },
  2001: { of: 'gan.sombat' },
  2002: { OKTA_Exist: 'N', FernlinkUser: 'nobody.there', Email: 'nobody@example.com' },
  2003: { FernlinkUser: '', Email: 'unnamed@example.com' },
  2004: { of: 'hansa.dee' },
  2005: { FernlinkUser: 'placeholder', Email: 'dummy@example.com', Email_Dummy_Flag: 'Y' },
};

/** Whose codes these are: the name may have changed since. */
const memberOf = (world: World, employee: string, { of }: Entry) => {
  const [first] = of?.split('.') ?? [];
  return world.people.find(
    ({ firstName, employeeCode }) => employeeCode === employee || (first && firstName.toLowerCase() === first),
  );
};

/** Looks three codes up. Each member can be guessed at ten times an hour. */
function lookUp(call: Call): { employee: string; entry?: Entry } {
  const { InvestorCode, EmployeeId, ReferenceNumber } = call.body.member ?? {};
  // A keyboard's suggestion leaves a blank behind a code.
  const [company, employee = '', reference] = [InvestorCode, EmployeeId, ReferenceNumber].map((code) =>
    String(code).trim(),
  );
  const entry = register[employee];
  if (entry) atMostTen(call, { key: employee, id: 'member' }, 'papers');
  const isRight = company === 'DEMO' && reference === `R${employee}`;
  return { employee, entry: isRight ? entry : undefined };
}

function recordOf(world: World, employee: string, entry: Entry) {
  const person = memberOf(world, employee, entry);
  const { username: FernlinkUser, email: Email, mobile = '' } = person ?? ({} as Partial<Person>);
  return {
    OKTA_Exist: entry.paper && !person ? 'N' : 'Y',
    Email_Dummy_Flag: 'N',
    ...entry,
    ...(person && { FernlinkUser, Email }),
    of: undefined,
    paper: undefined,
    UserRefNo: person ? referenceOf(person) : `U${employee}`,
    Mobile: hintAt(mobile),
    // Vouches for a new address, together with a code where there is a number.
    ...(person && { userToken: prove(world, person, 'papers') }),
  };
}

/** The fund also knows who was taken over from the earlier systems. */
export const referenceOf = ({ id, providentFund, earlier }: Person) =>
  providentFund || earlier ? `PVD${id.slice(0, 8)}` : '';

/** The fund lets in who brings a token of its own, and tells each member only of themselves. */
export const ofMember = (line: string, answer: Route['answer'], route = open) =>
  route(line, (call) => {
    const { world, body, headers } = call;
    const person = world.fundTokens.get(body.access_token ?? headers.authorization?.replace('Bearer ', ''));
    if (!person) throw new Refusal(401);
    const { userRefno, memberId } = body;
    const isOther = userRefno !== referenceOf(person) || (memberId && memberId !== membershipOf(person)?.unitholderNo);
    if (isOther) throw new Refusal(403);
    return answer({ ...call, person });
  });
/** Some of its questions want the token of the sign-in as well, as their bearer. */
export const ofSession = (line: string, answer: Route['answer']) => ofMember(line, answer, own);

const mainFundsOf = (person: Person) => (membershipOf(person)?.funds ?? []).map(({ no }) => mainFundNamed(no));

/** What the register of the earlier systems tells of their customer. */
function earlierRecord(person: Person, { type, accounts, contacts = person }: Earlier) {
  const { mobile: Mobile, email: Email } = contacts;
  const UnitholderName = `${person.firstNameTh} ${person.lastNameTh}`;
  const UnitholderDetails = accounts.map((account, index) => ({
    ...account,
    AgentNo: '0157',
    UnitholderMain_Flag: index ? 'N' : 'Y',
    UnitholderName,
    // Only the account service knows it.
    RiskLevel: null,
    Mobile,
    Email,
    Email_Dummy_Flag: Email ? 'N' : 'Y',
  }));
  return { UserType: type, UnitholderDetails };
}

/** How a customer who is signed in is let into the fund. */
const accessRoutes = [
  own(`PUT ${me}/Users/Verify_V2`, ({ person, body }) => {
    const { UserName, Password } = body.user_login ?? {};
    if (UserName !== person.username || Password !== person.password) throw new Refusal(401);
    const ResultValue = referenceOf(person);
    const result = { ResultSatus: ResultValue ? 'SUC' : 'ERR', ResultValue };
    return { Verify_UserResult: { ...result, ...(person.earlier && earlierRecord(person, person.earlier)) } };
  }),
  open(`PUT ${fund}/token`, ({ world, body }) => {
    const person = world.bearer(body.password);
    if (!person) return { value: 401, data: null };
    if (person.refusesToken || isConverting(person) || !body.username || body.username !== referenceOf(person))
      return { value: 403, data: null };
    const access_token = randomUUID();
    world.fundTokens.set(access_token, person);
    return { value: 200, data: { access_token } };
  }),

  ofMember(`PUT ${fund}/portfolio_V2`, ({ person }) => {
    const membership = membershipOf(person);
    return membership ? { value: 200, data: portfolioOf(membership) } : { value: 404, data: null };
  }),
  ofMember(`PUT ${fund}/assetMemberHistory`, ({ person }) => ({ value: 200, data: historyOf(person) })),
  ofMember(`PUT ${fund}/mainFundName`, ({ person }) => ({ value: 200, data: mainFundsOf(person) })),

  ofMember('PUT /pvd/api/v1/fundInformation', ({ person, body }) => {
    const held = membershipOf(person)?.funds.find(({ no }) => no === Number(body.fund_No));
    if (!held) return { value: 404, data: null };
    // The second fund has fewer members.
    const part = held.no === mainFunds[0].no ? 1 : 0.2;
    const data: PvdSubFund[] = subFunds.map(({ code, th, en, nav }, index) => ({
      subFund_Code: code,
      subFund_Name_TH: th,
      subFund_Name_EN: en,
      totalMember: Math.round((community.members * part) / (index + 1)),
      totalAssetValue: Math.round((community.value * part * 100) / (index + 2)) / 100,
      navPerUnit: nav,
    }));
    return { value: 200, data };
  }),
  ofMember(`PUT ${fund}/companyInformation`, ({ person, language, origin }) => {
    const { company } = membershipOf(person) ?? {};
    if (!company) return { value: 404, data: null };
    const named = (...names: string[]) => names.map((comittee_Name) => ({ comittee_Name }));
    const data: PvdCompany = {
      company_Name_TH: company.th,
      company_Name_EN: company.en,
      asofDate: '2026-11-30',
      totalAssetValue: community.value,
      totalMember: community.members,
      comitteeEmployer: named('คุณปรีชา วงศ์สกุล', 'คุณรัตนา ศรีวิไล', 'คุณธีระ มั่นคง'),
      comitteeEmployee: named('คุณสมพร แก้วใส', 'คุณวิชัย ใจงาม', 'คุณนภา รุ่งโรจน์'),
      company_Article: `${origin}/feed-files/${language}/fund-article.pdf`,
      company_Report: `${origin}/feed-files/${language}/fund-report.pdf`,
    };
    return { value: 200, data };
  }),

  ofMember(`PUT ${fund}/rebalance/validateRebalanceAndReallocate_Investor`, ({ person }) => {
    const opens = membershipOf(person)?.opens;
    if (opens) return { data: { validateSatus: 'ERR', errorDetails: [refusal('Period', opens)] } };
    return { data: { validateSatus: 'SUC', mainFundName: mainFundsOf(person) } };
  }),
];

const refused = (ErrorCode: string) => ({ ResultSatus: 'ERR', ErrorDetails: [{ ErrorCode }] });

/** A birth date as the fund writes it: in Buddhist years, without dashes. */
const inFund = (birthDate: string) => `${Number(birthDate.slice(0, 4)) + 543}${birthDate.slice(5).replace('-', '')}`;

/** Whether a customer has proved to be the member: by a card that the registration office has found, or by their passport. */
function isMember({ card }: Person, { paper }: Entry, { DOPA_CardNo, DOPA_BirthDate }: Record<string, string>) {
  const isPassport = paper?.length !== 13;
  const isFound = card !== undefined && card.no === paper && inFund(card.birthDate) === DOPA_BirthDate;
  return DOPA_CardNo === paper && (isPassport || isFound);
}

/** How a customer brings a membership into the app. */
const joiningRoutes = [
  own(`PUT ${fund}/Member/Verify`, (call) => {
    const { employee, entry } = lookUp(call);
    const kept = membershipFor(employee);
    const answer = (result: object) => ({ data: { Verify_Member_PVDResult: result } });
    if (!entry) return answer(refused('MEMBER'));
    if (!kept || memberOf(call.world, employee, entry)) return answer(refused('REGISTERED'));
    const { name: UnitholderName, Email, FernlinkExist = 'N' } = entry;
    const { unitholderId: UnitholderId, unitholderNo: UnitholderNo } = kept;
    const found = { UnitholderId, UnitholderNo, UnitholderName, UnitholderType: 'PVD', UnitholderMain_Flag: 'Y' };
    return answer({ ResultSatus: 'SUC', UnitholderDetails: [{ ...found, Email, FernlinkExist }] });
  }),
  /** Once for each member, and each customer. Who asks again because the answer got lost hears the same. */
  own(`PUT ${fund}/Member/Register`, (call) => {
    const { world, person, body } = call;
    const { employee, entry } = lookUp(call);
    const answer = (result: object) => ({ data: { Register_Member_PVDResult: result } });
    if (!entry || !isMember(person, entry, body.member)) return answer(refused('MEMBER'));
    if (person.employeeCode !== employee) {
      if (person.providentFund || memberOf(world, employee, entry)) return answer(refused('REGISTERED'));
      const mobile = keepsNumber(person) ? person.mobile : localNumber(String(body.member.Mobile));
      if (!isRightWith(world, person, body.otp_auth ?? {}, mobile)) return { errorCode: 'EO001' };
      Object.assign(person, { mobile, newMobile: undefined, providentFund: true, employeeCode: employee });
    }
    const ResultValue2 = membershipOf(person)?.unitholderNo;
    return answer({ ResultSatus: 'SUC', ResultValue: referenceOf(person), ResultValue2 });
  }),
  ofMember('PUT /pvd/api/v1/RiskPVDProfile', ({ person }) => {
    const data = fundProfileOf(person);
    return { value: data ? 200 : 404, data };
  }),
];

/** The fund asks its members as the company does, and scores their answers in the same way. */
const riskRoutes = [
  ofMember(`PUT ${fund}/riskProfile/riskQuestionNaire`, () => ({ value: 200, data: fundQuestions })),
  ofMember(`PUT ${fund}/riskProfile/saveRiskProfile`, ({ person, body }) => {
    const answers = listOf(body.riskquestionnaire).map(({ questionId, riskAnswer }) => ({
      questionId: String(questionId),
      answers: listOf(riskAnswer).map(({ answerId }) => ({ id: Number(answerId), flag: 'Y' })),
    }));
    return { data: fundProfileOf(person, answers) ?? { riskSatus: 'ERR' } };
  }),
  ofMember(`PUT ${fund}/riskProfile/inquiryRiskInvestement`, ({ person }) => {
    const data = toleranceOf(person);
    return { value: data ? 200 : 404, data };
  }),
  ofMember(`PUT ${fund}/riskProfile/guidelineRiskLevel`, () => ({ value: 200, data: fundGuideline })),
];

/** Members who can't sign in prove who they are by the papers of their fund. */
export const providentFundRoutes = [
  ...accessRoutes,
  ...joiningRoutes,
  ...riskRoutes,
  open(`PUT ${fund}/Member/Verify_V2`, (call) => {
    const { employee, entry } = lookUp(call);
    const found = entry && [recordOf(call.world, employee, entry)];
    return {
      data: {
        Verify_Member_PVD_V2Result: found
          ? { ResultSatus: 'SUC', UnitholderDetails: found }
          : { ResultSatus: 'ERR', UnitholderDetails: [] },
      },
    };
  }),
  open(`PUT ${me}/usernamegetcustomerid`, ({ world, body }) => {
    const person = world.people.find(({ username, id }) => id && username === body.username);
    return person ? { status: 'success', uuid: person.id } : { status: 'not found' };
  }),

  open('POST /thB2C/PvdChangeEmail', (call) => {
    const { world, body } = call;
    const { person, proof } = askerOf(call);
    const newEmail = String(body.newEmail).trim().toLowerCase();
    const isAgain = proof?.used && person.email === newEmail;
    if (proof?.from !== 'papers' || lacksCode(proof) || person.id !== body.customerUuid) throw new Refusal(403);
    if (proof.used && !isAgain) throw new Refusal(401, tooLate);
    if (!pattern_email.test(newEmail) || isTaken(world, person, newEmail)) {
      return { status: 'email not updated', oktaSuccess: 'false' };
    }
    proof.used = true;
    if (!isAgain && person.email !== newEmail) {
      tellOfChange(world, person.email, `อีเมลใหม่ · New email address: ${newEmail}`);
      person.email = newEmail;
      endLinks(world, person);
    }
    return { status: 'email updated  Succesfully', oktaSuccess: 'true' };
  }),
  /** The customer database follows what the identity provider has accepted. */
  open(`PUT ${me}/changeEmail`, (call) => {
    const { person, proof } = askerOf(call);
    const { Username, Email } = call.body;
    if (proof?.from !== 'papers' || !proof.used || person.username !== Username) throw new Refusal(403);
    return { status: person.email === String(Email).trim().toLowerCase() ? 'success' : 'error' };
  }),
];
