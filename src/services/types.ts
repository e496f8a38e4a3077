/**
 * The records that the services answer, for the app and the demo back end alike. A field is optional where some answer
 * leaves it out. Services send more than is named here; what isn't named is carried along unread.
 */

/** One service sends the number of a fund or an order as a number, the next as text: compare them as text. */
export type Id = number | string;

/** What most answers look like: the data, or why there is none. */
export interface Answer<Data = unknown> {
  data?: Data;
  message?: string | string[];
  errorCode?: string;
  errorDetails?: { errorCode: string; errorDesc: string }[];
  value?: Id;
  description?: string;
}

// Funds

type Period = 'ytd' | '03m' | '06m' | '12m' | '03y' | '05y' | 'sin';
type Fee =
  | 'front_end_fee_and_switching_in'
  | 'back_end_fee_and_switching_out'
  | 'brokerage'
  | 'management'
  | 'trustee'
  | 'registration';
type Fact =
  | 'benchmark'
  | 'fund_type'
  | 'fund_size'
  | 'investment_policy'
  | 'dividend_policy'
  | 'hedging_policy'
  | 'subscription_period_after_ipo'
  | 'redemption_period'
  | 'settlement'
  | 'minimum_subscription'
  | 'next_subscription'
  | 'fund_photo_url'
  | 'fund_fact_sheet_url'
  | 'prospectus_url'
  | 'product_highlight_sheet_url';

/** Names and texts come in the language of the request. */
export interface Fund
  extends Partial<Record<`return${Period}` | `benchmark${Period}`, number | null>>,
    Partial<Record<Fact | `${Fee}_fee_${'prospectus' | 'actual'}`, string>> {
  fund_no: Id;
  /** Only the funds of an article have it. */
  id?: Id;
  /** The first one is the code that people know. */
  fund_code: string[];
  fund_name: string;
  /** Some funds have none. */
  fund_category?: string | null;
  /** 1 to 8. */
  risk_level: number;
  /** The same number and code, as other services name them. */
  FundNo?: Id;
  Fund_No?: Id;
  FundCode?: string;
  Fund_Code?: string;
  FundNameThai?: string;
  FundNameEng?: string;
  recommend?: Id;
  active?: boolean;
  can_buy?: boolean;
  can_switch?: boolean;
  can_redeem?: boolean;
  ipo_status?: number | null;
  ipo_started_date?: string | null;
  /** The same, of a fund in a sample plan. */
  raipo_started_date?: string | null;
  ipo_ended_date?: string | null;
  inception_date?: string;
  NAVperUnit?: number;
  navperunit?: number;
  NAV_EffDate?: string;
  /** Date of the returns. */
  asof?: string;
  totalnav_mb?: number;
  First_lowbuy_val?: number | null;
  Next_lowbuy_val?: number | null;
}

/** The model portfolio of a risk level, or of a sample plan. Where there is none, `data` is empty, and a plan's `chartData` too. */
export interface AllocationRecord {
  data: {
    asset_class_th: string;
    asset_class_en: string;
    /** Percent. */
    ratio: number;
    color: string;
    data: Fund[];
  }[][];
  chartData: {
    chart: { x: string; y: number }[];
    color: string[];
    legend: { color: string; name_th: string; name_en: string; ratio: number }[];
    min_expected_return: number;
    max_expected_return: number;
    return_volatility: number;
    /** HTML. */
    risk_content_th: string;
    risk_content_en: string;
  };
}

/** One of the five sample plans: income, balance, growth, active growth and global growth. */
export interface SimpleAdvisoryPlan {
  id: number;
  /** 1 to 5, as investors have it. */
  risk_level: number;
  port_name_th: string;
  port_name_en: string;
  /** Percent, the second one a year. */
  return_volatility?: number | '' | null;
  expected_return_3y?: number | null;
  /** A report, with the words of its button. */
  pdf_url?: string;
  pdf_name_th?: string;
  pdf_name_en?: string;
  video_url?: string;
  /** "show", or the video stays away. */
  video_show?: string;
  desc_video_th?: string;
  desc_video_en?: string;
  updated_date?: string;
}

/** A fund that the customer holds, as the portfolio shows it. */
export interface HeldFund extends Fund {
  /** Percent of the portfolio. */
  investmentRatio?: number;
}

export interface TopHolding {
  List_TH: string;
  List_ENG: string;
  Percent_INV: Id;
  Amount_INV: Id;
}

export interface NavPoint {
  NAVperUnit?: Id | null;
  NAV_EffDate?: string | null;
}

export interface FundTag {
  fundTagId: Id;
  tagname_th: string;
  tagname_en: string;
}

// Portfolio and orders

/** What the customer holds of one fund. `amount` is its market value. */
export interface Holding {
  fundNo: Id;
  fundCode: string;
  unitholderId: string;
  navDate: string;
  /** Some holdings come without it. */
  navPrice?: number;
  costInvest: number;
  averageCost: number;
  amount: number;
  unit: number;
  profitLoss: number;
  /** What has cost nothing has none. */
  profitPercent: number | null;
  firstSubscription: string;
}

export interface PortfolioTotals {
  totalAmount?: number;
  totalInvestAmount?: number;
  profitLossPercent?: number;
  profitLoss?: number;
}

/** An order, from the moment it is placed. */
export interface Transaction {
  transNo: Id;
  /** "SUB", "RED", "SWO" … */
  transCode: string;
  transDatetime: string;
  fundNo: Id;
  fundCode: string;
  statusCode: Id;
  statusDesc?: string | null;
  effectiveDate?: string;
  amount?: number | null;
  unit?: number | null;
  nav?: number | null;
  fee?: number | null;
  feeCharge?: number | null;
  tax?: number | null;
  profitLoss?: number | null;
  channel?: string;
}

/** "Y" where the customer has to accept that the fund is riskier than their profile, or that its currency is. */
export interface RiskCheck {
  acceptRiskLevelStatus?: string;
  acceptRiskLevelDesc?: string;
  acceptRiskFxStatus?: string;
  acceptRiskFxDesc?: string;
}

/** The same of a savings plan, in both languages. */
export interface PlanRiskCheck {
  AcceptRiskLevel_Status?: string;
  AcceptRiskLevel_DescEN?: string;
  AcceptRiskLevel_DescTH?: string;
  AcceptRiskFX_Status?: string;
  AcceptRiskFX_DescEN?: string;
  AcceptRiskFX_DescTH?: string;
}

/** What the order service says of an order before it is placed. */
export interface OrderCheck {
  valid?: boolean;
  resultDesc?: string;
  errorDetails?: Answer['errorDetails'];
}

/** A line of an order as it is sent. */
export interface OrderRequestLine {
  acceptRiskFx: 'Y';
  acceptRiskLevel: 'Y';
  amount: number;
  effectiveDate: string;
  fundNo: Id;
}

/** Why a line of an order is refused. `resultValue1` is the number of its fund. */
export interface OrderError {
  resultDesc: string;
  resultValue?: Id;
  resultValue1: Id;
  resultValue2?: Id;
  errorDetails: { errorCode: string; errorDesc: string }[];
}

/** What became of an order for several funds: all of them are ordered, or none. */
export interface PlacedOrder {
  orderNo: string;
  successes: { fundNo: Id; transactionNo: Id }[];
  errors: OrderError[];
}

/** One fund of an order that waits for its payment. */
export interface PendingLine {
  TransNo: string;
  TransDate: string;
  /** "2026-12-28" */
  EffectiveDate: string;
  FundNo: Id;
  FundCode: string;
  TransAmount: number;
}

/** An order that waits for its payment. Both names of the channel are empty until one is chosen. */
export interface PendingOrder {
  OrderId: string;
  UnitholderId: string;
  OrderDate: string;
  OrderAmount: number;
  PaymentChannel_EN: string;
  PaymentChannel_TH: string;
  OrderDetail: PendingLine[];
}

/** One fund of any order, as the pages about payments show it. */
export interface OrderRow {
  OrderId: string;
  UnitholderId: string;
  TransNo: string;
  TransDate: string;
  EffectiveDate: string;
  FundNo: Id;
  Fund_Code: string;
  Fund_Name_TH: string;
  Fund_Name_EN: string;
  Amount: number;
  /** "0" to "5". */
  Status: string;
  StatusDesc_TH: string;
  StatusDesc_EN: string;
  BankName_TH: string;
  BankName_EN: string;
}

/** How an order is to be paid, or that it has been. The order service takes both in this form. */
export interface PaymentOrder {
  UnitholderId: string;
  OrderType: 'SUB';
  OrderDate: string;
  Amount: number;
  Unit: 0;
  /** "A" from an account by direct debit, "T" by the customer's own transfer. */
  PaymentType: 'A' | 'T';
  BankAccountNo: string;
  BankCode: string;
  ModifiedBy: 'DORU';
  /** "1" QR, "2" direct debit, "3" VUD, "4" KBank. */
  Channel: '1' | '2' | '3' | '4';
  PaymentDate: string;
  ConfirmPayment: 'Y';
  OrderId: string;
  OrderRefNo: '';
}

/** Why the order service refuses something, in both languages. */
export interface RefusalTexts {
  ErrorDesc_TH: string;
  ErrorDesc_EN: string;
}

/** All that a customer holds, by kind of account. */
export interface PortfolioSummary extends PortfolioTotals {
  chart: { x: Id; y: number }[];
  color: string[];
  data: {
    accountType: 'MF' | 'PVD' | (string & {});
    name_th: string;
    name_en: string;
    unitholder_id: string;
    /** Percent of the whole. */
    ratio?: number;
    color?: string;
    /** The service spells it so. */
    totalAmout?: number;
    profitLoss?: number;
    profitLossPercent?: number;
  }[];
}

type Approval = 'Approved' | 'Waiting' | 'Rejected' | 'Failed' | 'Cancel';

/** A bank account from which orders may be debited. */
export interface AtsAccount {
  BankCode: string;
  BankShortName: string;
  BankAccountNo: string;
  BankAccountName: string;
  /** "A" once it is approved. */
  ApproveCode: string;
  ApproveDesc: Approval;
  UnitholderId?: string;
}

/** A regular savings plan. */
export interface SavingsPlan {
  TransNo: Id;
  TransCode: string;
  TransDate: string;
  TransType_EN: string;
  TransType_TH: string;
  FundNo: Id;
  Fund_Code: string;
  StartDate: string;
  TimeFreqCode: string;
  Frequency_EN: string;
  Frequency_TH: string;
  /** Day of the month. */
  EveryDate: string;
  Amount: number;
  BankCode: string;
  BankAccountNo: string;
  StatusDesc: Approval;
}

// The customer

export interface PersonalDetails {
  title?: string;
  titleOther?: string;
  fullName?: string;
  firstName?: string;
  lastName?: string;
  firstNameTh?: string;
  lastNameTh?: string;
  birthDate?: string;
  email?: string;
  mobile?: string;
  genderCode?: string;
  maritalStatusCode?: string;
  nationalityCode?: string;
  taxOption?: string;
  lazerCode?: string;
  /** Kind "1" is a Thai identity card, "2" a passport. */
  identification?: { typeCode?: string; no?: string; expireDate?: string };
  identificationExpiryFlag?: string;
  identificationIssueCountry?: string;
  avatar?: { url?: string | null } | null;
  profilePic?: { url?: string | null } | null;
  dopaRunAt?: string | null;
  dopaSuccess?: boolean;
}

export interface Address {
  address1?: string;
  address2?: string;
  subDistrict?: string;
  districtCode?: string;
  provinceCode?: string;
  postCode?: string;
  countryCode?: string;
  /** Of the place of work. */
  name?: string;
  mailingAddressType?: string;
}

export interface Occupation {
  occupationCode?: string;
  occupationOther?: string;
  businessType?: string;
  businessOther?: string;
  position?: string;
  incomeCode?: string;
  sourceOfIncomeCode?: string;
  sourceOfIncomeOther?: string;
  sourceOfFundCode?: string;
  totalAssetValue?: string;
  objectiveInvestmentCode?: string;
  objectiveInvestmentOther?: string;
}

export interface FamilyMember {
  fullName?: string;
  firstName?: string;
  lastName?: string;
  identificationNo?: string;
  birthDate?: string;
}

export interface BankDetails {
  bankCode?: string;
  accountNo?: string;
  accountName?: string;
}

/** A document that the customer has handed in. Kinds: 1 and 2 identity card, 4 bank book, 5 credit card, 7 passport, 9 selfie. */
export interface CustomerDocument {
  typeCode: Id;
  /** "1" pending, "2" approved, "3" rejected, "4" in review. */
  statusCode: Id;
  url: string;
}

/**
 * The customer's own record. Status 2 is approved, 6 a customer of the web platform whose data is incomplete. What the
 * customer doesn't have is empty, or not there at all.
 */
export interface CustomerRecord {
  statusCode: string;
  statusCodeReadAt: string | null;
  reviewAt: string | null;
  createdAt: string;
  unitholderId: string;
  fromFernlink: boolean;
  risk: { level: Id } | null;
}

/** What the web platform knows of its customer. */
export interface ExistingProfile {
  detail: PersonalDetails;
  contactAddress: Address;
  residentialAddress: Address;
  workplaceAddress: Address;
  occupation: Occupation;
  spouse: FamilyMember;
  children: FamilyMember[];
  bank: BankDetails;
  risk?: { level: Id };
}

/** A request to an identity provider to vouch for the customer. */
export interface VerificationRecord {
  referenceCode?: string;
  verifyAttemptAt?: string;
  verificationStatus?: string;
  selectedIdpId?: string;
  verificationErrors?: { errorCode?: number | string }[];
}

/** How far the account opening has come. */
export interface CustomerProgress {
  isRiskCompleted: boolean;
  isIdentityVerified: boolean;
  isKycCompleted: boolean;
  isApproved: boolean;
  channel: string | null;
  /** Number of the step reached. */
  progress: number;
  riskCompletedAt?: string | null;
  identityVerifiedAt?: string | null;
  kycCompletedAt?: string | null;
  approvedAt?: string | null;
  congratulationStatus?: Id | boolean | null;
}

/** Who can vouch for a customer's identity. */
export interface IdentityProvider {
  id: string;
  displayName: string;
  displayNameTh: string;
  onTheFlySupport?: boolean;
}

export interface ConsentVersion {
  consentTypeId?: Id;
  consentVersion: string;
  consentDetailTH?: string;
  consentDetailEN?: string;
}

/** One account of the customer. Kind "PVD" is the membership of a provident fund, "MF" holds mutual funds. */
export interface CustomerAccount {
  unitholderType: string;
  /** Missing where the account is only being opened. */
  unitholderId: string | null;
  unitholderNo: string;
  unitholderChannel?: string;
}

/** A phone on which the customer has signed in. */
export interface Device {
  firebaseFid: string;
  deviceName: string;
  loggedInAt?: string;
  verifyAt?: string;
}

/** One answered question of a risk profile. */
export interface RiskAnswer {
  questionId: Id;
  answers: { id: Id; flag?: string }[];
}

/** The same as the scoring service takes it, and as the app keeps it until it is saved. */
export interface RiskAnswerRecord {
  QuestionId: number;
  ModifiedBy: 'DORU';
  RiskAnswer: { AnswerId: Id; AnswerFlag: 'Y' }[];
}

/** What the scoring service makes of the answers. */
export interface RiskScore {
  Score: number;
  /** "1" to "5". */
  InvestorRisklevel: string;
  FundRisklevel: string;
  InvestorRiskDescEN?: string | null;
  InvestorRiskDescTH?: string | null;
  InvestorRiskShortDescEN?: string | null;
  InvestorRiskShortDescTH?: string | null;
}

/** The same of the provident fund, whose names are others. */
export interface FundProfile {
  /** "SUC": saved and scored. */
  riskSatus: string;
  score: number;
  investorRisklevel: Id;
  investorRiskShortDescTH: string;
  investorRiskShortDescEN: string;
  investorRiskDescTH: string;
  investorRiskDescEN: string;
}

/** A question of the fund's own questionnaire, "1" to "12", with its answers in their order. */
export interface FundQuestion {
  questionId: Id;
  questionDesc_TH: string;
  questionDesc_EN: string;
  riskAnswerChoices: { answerDesc_TH: string; answerDesc_EN: string }[];
}

/** The scores that lead to a level: the first row is that of level 1. */
export interface FundLevelRow {
  riskScore: string;
  riskLevelDescTH: string;
}

// One-time codes. Each value stands in a list of one.

/** "300": a code was sent; the reference names it. */
export interface CodeSent {
  res: { strResponseCode: string[]; strTransactionID: string[] };
}
/** Right only with "true" and "200". */
export interface CodeChecked {
  res: { fncValidateOTPResult: string[]; strResponseCode: string[] }[];
  /** A code that went to the number on record allows a new password. */
  userToken?: string;
}

// Feed

export interface Article {
  id: number;
  contentType: string;
  /** 1 for a highlight. */
  isHighlight: number;
  articleTitleTh: string;
  articleTitleEn: string;
  createdAt: string;
  imageUrl?: string | null;
  shortDesTh?: string;
  shortDesEn?: string;
  articleShow?: string;
  contentTh?: string;
  contentEn?: string;
  fileUrl?: string;
  videoUrl?: string;
  tag?: { id?: Id; tagNo: Id; tagNameTh: string; tagNameEn: string }[] | null;
}

/** The last calculation of the retirement planner; all of it is text. */
export type RetirementCalculation = Record<
  | 'MemberID'
  | 'ValueDate'
  | 'CalType'
  | `Age_${'Curr' | 'RET' | 'End'}`
  | 'Salary'
  | `Salary_${'Year' | 'Up'}`
  | `P_${'Pre_PVD' | 'Pre_INV' | 'Post' | 'Inf' | 'Want_Use' | 'Ratio' | 'Withdraw' | 'PVD_MBR' | 'PVD_EMP'}`
  | `Bal_${'401K' | 'LTF' | 'RMF' | 'Insurance' | 'Other'}`
  | `Pension_${'INS' | 'SSO' | 'OTH'}`
  | 'EeOtherAnnual',
  string
>;

/** The inputs of one calculation. Amounts are in baht, rates in percent a year; spending and incomes are those of a month. */
export type RetirementCalculationInput = Record<
  | 'P_CalType'
  | `P_Age_${'Start' | 'Retire' | 'End'}`
  | `P_Salary_${'PerYear' | 'PercentUp'}`
  | `P_${'PrePVD' | 'PostReturn' | 'Inflation' | 'Withdrawl' | 'CON_MBR' | 'CON_EMP' | 'PreINV'}_Percent`
  | 'P_Want_Use'
  | `P_${'PVD' | 'OTH' | 'RMF' | 'LTF_SSF' | 'INS'}_Balance`
  | `P_Pension_${'OTH' | 'SSO' | 'INS'}`
  | 'P_Annual_Amount',
  string
>;

/** An age and an amount. */
export interface SeriesPoint {
  x: number;
  y: number;
}

/** What the retirement planner found, and for which plan. */
export interface RetirementResult {
  input: RetirementCalculationInput;
  /** How far the needle turns, in degrees, and the savings on the day of retirement. */
  wellnessScore: { gauge: number; actualBalRetAllYear: number };
  /**
   * The balance until retirement, that of the provident fund on top of the RMF's, then what is left of both. Where that is
   * less than the years to come will take, the last series says how much they do.
   */
  graph: Record<'lineChartRMF' | 'lineChartPVD' | 'lineChartEST' | 'lineChartAFRT', SeriesPoint[]>;
  wealthAfterRetirement: Record<'AfIncomeNeed' | 'EstYouHave' | 'EstShortFall' | 'EstScoreRatio', number>;
}

// Provident fund

/** How much of a main fund goes into a sub-fund. */
export interface PolicyLine {
  fund_No: number;
  subFund_No: number;
  subFund_Code: string;
  subFund_Name_TH: string;
  subFund_Name_EN: string;
  /** In percent. */
  subFund_InvestPercent: number;
}

/** What lies in a sub-fund. */
export interface HeldLine extends PolicyLine {
  subFund_CurrentPercent: number;
  totalAmount: number;
  /** Today's value of what was paid in, and what it has earned. */
  totalPrnAmt: number;
  totalBnfAmt: number;
  /** What the member has paid in, and what the company. */
  prnCollectTotal: number;
  prnContribTotal: number;
  navPerUnit: number;
}

/** The plans of one main fund: that of what is there, and that of new contributions. "-" where there is none. */
export interface PlanLine {
  fund_No: number;
  fund_Code: string;
  planCode_Current_TH: string;
  planCode_Current_EN: string;
  planName_Current_TH: string;
  planName_Current_EN: string;
  fund_InvestPercent_Current: number;
  planCode_New_TH: string;
  planCode_New_EN: string;
  planName_New_TH: string;
  planName_New_EN: string;
  fund_InvestPercent_New: number;
  totalAmount: number;
}

/** A figure that the fund leaves out is unknown. */
export interface PvdPortfolio {
  invName_TH: string;
  invName_EN: string;
  totalAmount?: number;
  /** The company's part, and the member's. */
  totalContribAmt?: number;
  totalCollectAmt?: number;
  totalPrnAmt?: number;
  totalBnfAmt?: number;
  /** In percent. */
  ytdReturn?: number;
  policy_Current?: HeldLine[];
  policy_New?: PolicyLine[];
  planDetails?: PlanLine[];
}

/** What everything was worth on a day, as "2026-11-30". */
export interface AssetPoint {
  asofDate: string;
  totalAmount: number;
}

/** Why the fund refuses a change. "Period": it is open between the two days, as "2026-10-01". */
export interface PvdRefusal {
  errorCode: string;
  errorDesc_TH?: string;
  errorDesc_EN?: string;
  startDate?: string;
  endDate?: string;
}

/** Whether a change may begin. */
export interface PvdCheck {
  validateSatus: 'SUC' | 'ERR';
  errorDetails?: PvdRefusal[];
}

/** Which rate the member pays in, in percent of the salary, and between which they may choose. */
export interface RateSchedule {
  /** Anything but "Y" is a no. */
  allowChangeRate: 'Y' | 'N' | '';
  currentRate: number;
  minRate: number;
  maxRate: number;
  /** From when a new rate would apply. */
  effectiveDate: string;
  startDate?: string;
  endDate?: string;
  errorDetails?: PvdRefusal[];
}

/** A main fund of the employer's. */
export interface PvdMainFund {
  fund_No: number;
  fund_Code: string;
  fund_Name_TH: string;
  fund_Name_EN: string;
}

/** What a main fund invests in, with all of its members together. */
export interface PvdSubFund {
  subFund_Code: string;
  subFund_Name_TH: string;
  subFund_Name_EN: string;
  totalMember: number;
  totalAssetValue: number;
  navPerUnit: number;
}

/** The employer, and who looks after the fund there. */
export interface PvdCompany {
  company_Name_TH: string;
  company_Name_EN: string;
  asofDate: string;
  totalAssetValue: number;
  totalMember: number;
  comitteeEmployer?: { comittee_Name: string }[];
  comitteeEmployee?: { comittee_Name: string }[];
  /** Addresses of PDF documents. */
  company_Article: string;
  company_Report: string;
}
