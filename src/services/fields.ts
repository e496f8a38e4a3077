/**
 * What a field holds, by its name. One service writes a figure as a number, the next as text; a flag may come as 1 or as
 * "true", a code as a number. All of it is settled here, as an answer is read, so that nobody else has to ask.
 */
type Kind = (value: string | number | boolean) => unknown;

/** Text that is no figure stays as it is. */
function figure(value: Parameters<Kind>[0]) {
  if (typeof value !== 'string' || !value.trim()) return value;
  const number = Number(value.replaceAll(',', ''));
  return Number.isFinite(number) ? number : value;
}
const flags = new Map<unknown, boolean>([
  [1, true],
  ['1', true],
  ['true', true],
  ['True', true],
  [0, false],
  ['0', false],
  ['false', false],
  ['False', false],
]);
const flag: Kind = (value) => flags.get(value) ?? value;
const words: Kind = (value) => (typeof value === 'number' ? String(value) : value);
/** A number has lost the 0 that it begins with here. */
const phone: Kind = (value) => (typeof value === 'number' ? String(value).padStart(10, '0') : value);
/** So has the code of a bank, which has three digits. 0 is no bank's. */
const bank: Kind = (value) => (typeof value === 'number' && value > 0 ? String(value).padStart(3, '0') : words(value));

const kinds = new Map<string, Kind>();
const are = (kind: Kind, names: string) => {
  for (const name of names.trim().split(/\s+/)) kinds.set(name, kind);
};

// Orders, plans and what is held
are(
  figure,
  `amount unit nav navPrice averageCost costInvest profitLoss profitPercent fee feeCharge tax
   Amount TransAmount
   totalAmount totalAmout totalInvestAmount profitLossPercent ratio y`,
);
are(flag, 'valid registered registerInquiry');
are(
  words,
  'OrderId OrderRefNo orderNo UnitholderId unitholderId UnitholderNo unitholderNo BankAccountNo BankShortName EveryDate channel Status statusDesc fund_category',
);

// The provident fund
are(
  figure,
  `statusId score totalMember ytdReturn totalContribAmt totalCollectAmt totalPrnAmt totalBnfAmt prnContribTotal prnCollectTotal
   minRate maxRate fund_InvestPercent_Current fund_InvestPercent_New
   subFund_Amount subFund_ChangeAmount subFund_TotalAmount subFund_InvestPercent subFund_CurrentPercent subFund_Percent
   from_TotalAmount to_TotalAmount`,
);

// Funds and articles
are(
  figure,
  `risk_level recommend ipo_status isHighlight NAVperUnit navperunit navPerUnit totalnav_mb First_lowbuy_val Next_lowbuy_val
   return_volatility expected_return_3y min_expected_return max_expected_return`,
);
for (const period of ['ytd', '03m', '06m', '12m', '03y', '05y', 'sin']) {
  are(figure, `return${period} benchmark${period}`);
}
are(flag, 'active can_buy can_switch can_redeem');

// The customer
// "true" and "false" are words there.
are((value) => String(flag(value)), 'isDBPresent isOktaPresent');
are(flag, 'hasConverted fromFernlink isRiskCompleted isIdentityVerified isKycCompleted isApproved dopaSuccess IsError');
are(phone, 'mobile Mobile');
are(bank, 'bankCode BankCode');
are(
  words,
  `customerId ResultValue title identificationNo no typeCode cardNumber CRS_TIN memberCode consentVersion referenceCode
   accountNo address1 address2 mailingAddressType idCardAddressZipcode contactAddressZipcode
   code abbr countryCode provinceCode districtCode postCode nationalityCode occupationCode incomeCode
   sourceOfIncomeCode sourceOfFundCode objectiveInvestmentCode strResponseCode`,
);

const isObject = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** Gives each field of an answer its kind, in place: nobody else has it yet. */
export function settleFields<Body>(body: Body): Body {
  if (!isObject(body)) return body;
  for (const name in body) {
    const value = body[name];
    if (isObject(value)) settleFields(value);
    else if (value !== null && value !== undefined) {
      const kind = kinds.get(name);
      if (kind) (body as Record<string, unknown>)[name] = kind(value as Parameters<Kind>[0]);
    }
  }
  return body;
}

/** Lists that are empty because a service has left them out, or knows of none. That is a weaker word than an empty list. */
const unfound = new WeakSet<object>();
export const isUnfound = (list: unknown) => unfound.has(list as object);
export function asUnfound<Row>(list: Row[]) {
  unfound.add(list);
  return list;
}

/** What a record can't do without: empty texts and lists, and those of the records and rows in it. */
export interface Row {
  readonly [name: string]: '' | readonly [] | readonly [Row] | Row;
}
const isList = (value: Row[string]): value is readonly [] | readonly [Row] => Array.isArray(value);

/** Lays that under what is missing, or null. Nothing is ever made up: no amount and no number stands in a `Row`. */
export function completed(record: unknown, least: Row): unknown {
  if (!isObject(record) || Array.isArray(record)) return record;
  const given = Object.entries(least).map(([name, empty]) => {
    const value = record[name];
    if (!isList(empty)) return [name, empty === '' ? (value ?? '') : completed(value, empty)];
    const [row] = empty;
    return [
      name,
      row && Array.isArray(value) && value.length > 0
        ? value.map((each) => completed(each, row))
        : (value ?? asUnfound([])),
    ];
  });
  return { ...record, ...Object.fromEntries(given) };
}
