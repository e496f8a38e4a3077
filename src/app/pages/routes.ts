/*
 * One table, `stacks`, maps stack names to their pages, and a page name to a loader or to the name
 * of a nested stack. Loaders that serve several rows stand above it as constants. Each `import()`
 * written here sits inside an arrow, so naming a page loads nothing; calling its loader does. The
 * types at the end read the table back: they work out what parameters a page name takes, and write
 * that into `Names` of the navigation module. A new or renamed row therefore changes what the
 * compiler accepts wherever those types are used.
 */
import { alone, per, type Stack } from '@/navigation/pages';
import { serverScores } from '@/store/slices/riskQuiz';
import { firstRoutes } from './firstRoutes';

/** Many flows confirm something with a code: its page stands in several stacks. */
const Otp = per('message', () => import('@/features/session/Otp'));
/** For the way through a shop; the number that it proves is asked for in several flows. */
const Otp7 = per('mobile', () => import('@/features/identity-capture/Otp7'));
/**
 * The row is `Otp_form` in `Main`, `ConvertedCustomerStack` and `SecretQuestionNavigator`, but
 * `otp_form` with a small letter in `OnBoarding`. Keys are case-sensitive, so these are two page
 * names to the table and its types, though both use this loader.
 */
const Otp_form = per('message', () => import('@/features/identity-capture/MobileNumberForm'));
const SevenEleven = () => import('@/features/account-opening/SevenEleven');
/** One page for all that is on record about an account: its name tells which part. */
const accountInformation = () => import('@/features/settings/AccountInformation');
/**
 * Seven rows share this loader: `Password` in four stacks, and `CheckPassword` in those for
 * top-up, redeeming and switching. A change to the page's parameters, `nextScreen` among them,
 * reaches the callers of both names.
 */
const Password = per('nextScreen', () => import('@/features/session/Password'));
/** Greets newcomers, and customers of the earlier systems. */
const Register_Condition = () => import('@/features/sign-up/Register_Condition');
/**
 * `Main` and `SoftOnboarding` call it `SuccessEmail`; `ConvertedCustomerStack` and
 * `SecretQuestionNavigator` call it `Send_email`. Look for both names before changing what `data`
 * holds.
 */
const SuccessEmail = per('data', () => import('@/features/session/SuccessEmail'));
/** The privacy notice, and what follows its refusal: the name of the page tells whether somebody is signed in. */
const PDPAAgreement = () => import('@/features/sign-up/unopened/PDPAAgreement');
const PDPANotification = () => import('@/features/sign-up/unopened/PDPANotification');
const SettingPincode = () => import('@/features/sign-up/unopened/SettingPincode');
const SettingPincodeSuccess = () => import('@/features/sign-up/unopened/SettingPincodeSuccess');
/**
 * The same name stands in `Main` and in `SoftOnboarding`, so each stack can show the page among
 * its own. For a caller from outside the bare name means the row in `Main`, because `Main` comes
 * first in the table.
 */
const SettingFaceId = () => import('@/features/session/SettingFaceId');
const SettingFingerprintId = () => import('@/features/session/SettingFingerprintId');
const NewRiskAssessment = () => import('@/features/session/NewRiskAssessment');
/** The risk level of an account: the page's name tells whose. */
const AccountResult = () => import('@/features/suitability/AccountResult');
/** How a change of a password, an address, a name or a number has ended: the page's name tells which. */
const CredentialNotice = () => import('@/features/credentials/Notice');
/** A tab of its own, and over other pages on the way from a fund to its payment. */
const Cart = () => import('@/features/cart/Cart');

/** The home of several portfolios: a tab shows it, and two names of the main stack. */
const MultiplePortHome = () => import('@/features/portfolio/MultiplePortHome');
/** Of each banner of the home, and of its manuals. */
const BannerPage = () => import('@/features/feed/unopened/BannerPage');

/** How a transaction has ended, also after one that took no payment. */
const SuccessPayment = () => import('@/features/payment/SuccessPayment');
const FailedPayment = () => import('@/features/payment/FailedPayment');

/** The photographs of the account opening: each page's name says what it is about. */
const PhotoInstruction = () => import('@/features/identity-capture/PhotoInstruction');
/**
 * Rows for this page end in `_action`, those for `PhotoInstruction` in `_example` or `_ex`. The
 * two go in pairs: `idcard_back_example` explains the photograph that `idcard_back_action`
 * confirms. As both pages go by the name, a further photograph needs two new names that the pages
 * know, not just two rows.
 */
const PhotoConfirmation = () => import('@/features/identity-capture/PhotoConfirmation');
/**
 * Unlike its two neighbours, this page can't learn from its name which photograph is meant:
 * `OnBoarding` has one `take_photo` for the front, the back and the selfie, and
 * `ConvertedCustomerStack` likewise has a single row.
 */
const CaptureHub = () => import('@/features/identity-capture/CaptureHub');

/** The first and the last steps of an application. */
const NDID_Personal_Details = () => import('@/features/kyc/NDID_Personal_Details');
/**
 * Rows such as `PersonalAdd,` are shorthand: the constant's name is also the page's name. Whoever
 * renames a constant has to write the row out, as in `PersonalAdd: NewName`, or the page changes
 * its name for its callers as well.
 */
const PersonalAdd = () => import('@/features/kyc/PersonalAdd');
const PersonalOcc = () => import('@/features/kyc/PersonalOcc');
const PersonalAddforDoc = () => import('@/features/kyc/PersonalAddforDoc');
const Poll = () => import('@/features/kyc/Poll');
/**
 * In `Main` this page is called `Bank`, a name that `PaymentNavigator` uses for a different page,
 * one opened for an order. The type of `Bank` therefore joins the parameters of both, and from
 * outside the bare name means this one.
 */
const UploadBankDetails = () => import('@/features/kyc/UploadBankDetails');
const AllDetails = () => import('@/features/kyc/AllDetails');

/** Corrects one address of an application that is in: the page's name tells which. */
const EditAddress = () => import('@/features/personal-information/EditAddress');

/** How a change of a membership in the provident fund has ended: the page's name tells which. */
const FundResult = () => import('@/features/pvd-changes/ResultPage');
/** On the way to such a change: whether a fund keeps its plan, another plan for it, and an earlier order. */
const InvestmentPlan = () => import('@/features/pvd-changes/InvestmentPlan');
/**
 * Four rows: the endings `_A` and `_B` stand for the two main funds, once in step 2 of the
 * contribution allocation and once in step 4 of a transfer. `InvestmentPlan` has the same four
 * places, so the two pages stay in step with each other.
 */
const SelectPlan = () => import('@/features/pvd-changes/SelectPlan');
/**
 * Each of the four changes has its own name for this page: contribution allocation, a single plan,
 * several plans, and a transfer. They all end in `_Pending`.
 */
const PendingOrders = () => import('@/features/pvd-changes/PendingOrders');
/** New contributions are split between two main funds, also while money is moved from one to the other. */
const NewSplit = () => import('@/features/pvd-changes/split/NewSplit');
/**
 * Only the transfer uses this page, under two names in step 4; the one that ends in
 * `_select_one_only` is a name of its own, so the page can tell the cases apart if it reads its
 * name.
 */
const TodaysSplit = () => import('@/features/pvd-changes/split/TodaysSplit');
/**
 * Two of the three names of step 5 in a transfer lead here, `contributionAllocation_confirm` and
 * `reAllocate_confirm`. The third, `confirm_transferring_between_funds`, has a page of its own,
 * `TransferSummary`.
 */
const ConfirmTransfer = () => import('@/features/pvd-changes/split/ConfirmTransfer');

/** The address of a customer whom the earlier systems can't reach. */
const EmailEntry = () => import('@/features/conversion/EmailEntry');
/** Also asked of customers of the earlier systems. */
const WhatIsYourNationality = () => import('@/features/account-opening/WhatIsYourNationality');
/** The kind of account that its name tells. */
const AddAccount = () => import('@/features/account-opening/AddAccount');
const VerifyByNDID = () => import('@/features/account-opening/VerifyByNDID');
/** Opens over any page, when a request for the customer's identity fails. */
const NDID_Error_Message_All = () => import('@/features/account-opening/NDID_Error_Message_All');

/** The accounts for direct debit have two names. */
const SetupATS = () => import('@/features/orders/debit/ATS');

/** Several flows have this page of their own, which leads back into them. */
const ErrorMessageBack = () => import('@/ui/ErrorMessageBack');

/**
 * Every page of the app, by the stack that it stands in. The first page of a stack is the one it opens with. A page is
 * loaded when it is first shown; a name in its place is the stack that opens there. A name that stands in several stacks
 * belongs, for whoever comes from outside, to the first of them.
 *
 * A page that is opened for something says so: `per('fund.fund_no', …)`. A stack that can be opened at any of its pages,
 * with nothing below, has the mark `[alone]: true`.
 */
export const stacks = {
  Root: {
    ...firstRoutes.Root,
    // The spread stands first for two reasons. Keys keep the order in which they are written, so
    // the stack goes on opening with the first page of `firstRoutes.Root`; and a row written below
    // the spread would replace one of the same name in it. The same holds for `Main`.
    Modal: () => import('@/features/account-opening/Modal'),
    FernlinkModal: () => import('@/features/conversion/web-platform/FernlinkModal'),
    RetryProcessModal: () => import('@/features/identity-capture/RetryProcessModal'),
  },
  Main: {
    ...firstRoutes.Main,
    Main2: 'Tabs',

    // Shared pages
    WebViewPage: per('source', () => import('@/ui/documents/WebViewPage')),
    Gallery: () => import('@/features/gallery/Gallery'),

    // Session
    BiometricSettings: () => import('@/features/session/BiometricSettings'),
    Password,
    OTP_Transaction: per('message', () => import('@/features/session/OTP_Transaction')),
    Rate_Limit: () => import('@/features/session/Rate_Limit'),

    // Funds
    FundInfo: per('fund.fund_no', () => import('@/features/fund-catalogue/FundInfo')),
    PDFViewer: per('uri', () => import('@/ui/documents/PdfPage')),
    Filter: () => import('@/features/fund-catalogue/FilterScreen'),

    // Risk level
    RiskAssessment: 'RiskAssessmentStack',
    RiskProfileCalculationInfo: () => import('@/features/suitability/RiskProfileCalculationInfo'),
    RiskSuccess: () => import('@/features/suitability/RiskSuccess'),

    // Portfolio
    MultiplePortHome,
    TransactionHistory: () => import('@/features/portfolio/TransactionHistory'),
    index: MultiplePortHome,

    // Cart
    SpecifyAmount: per('fund.fund_no', () => import('@/features/cart/SpecifyAmount')),
    Cart,
    ConfirmTransaction: () => import('@/features/cart/ConfirmTransaction'),

    // Payment
    SuccessPayment,
    FailedPayment,
    Dashboard: 'DashboardNavigator',
    Payment: 'PaymentNavigator',
    payment_channel: per('data.OrderId', () => import('@/features/payment/payment_channel')),
    thaiqr_payment: per('data.OrderId', () => import('@/features/payment/thaiqr_payment')),
    // The two rows above are opened for one order, found in the parameters under `data` and then
    // `OrderId`. This row and the five after it are plain loaders, so the table doesn't say what
    // they are opened for.
    unsuccessfuly: () => import('@/features/payment/unsuccessfuly'),
    successfuly_qrpayment: () => import('@/features/payment/successfuly_qrpayment'),
    confirm_payment: () => import('@/features/payment/confirm_payment'),
    successfuly_bank: () => import('@/features/payment/successfuly_bank'),
    unsuccessfully_call_center: () => import('@/features/payment/unsuccessfully_call_center'),
    unsuccessfully_verify: () => import('@/features/payment/unsuccessfully_verify'),

    // Orders on a held fund
    RSP: 'RspNavigator',
    ATS: 'AtsNavigator',
    TopUp: 'TopUpNavigator',
    Redeem: 'RedeemNavigator',
    Switch: 'SwitchNavigator',

    // Feed
    ArticleSeeAll: () => import('@/features/feed/ArticleSeeAll'),
    ArticleDetail: per('data.id', () => import('@/features/feed/ArticleDetail')),
    AnnoucementSeeAll: () => import('@/features/feed/AnnoucementSeeAll'),
    AnnoucementDetail: per('pdf', () => import('@/features/feed/AnnoucementDetail')),
    MediaCenter: per('data.id', () => import('@/features/feed/MediaCenter')),
    Hashtag: per('hastagId', () => import('@/features/feed/Hashtag')),
    AssetAllocationPlan: per('id', () => import('@/features/feed/AssetAllocationPlan')),

    // Sign-up
    SettingFaceId,
    SettingFingerprintId,
    SoftOnboarding: 'SoftOnboarding',
    SuccessEmail,
    NewRiskAssessment,

    // Identity capture
    CameraScreen: () => import('@/features/identity-capture/CameraScreen'),
    Loader: () => import('@/features/session/Loader'),
    selfie_idcard_action: PhotoConfirmation,
    take_photo: CaptureHub,
    Otp,
    Otp7,
    Otp_form,
    AccountApprove: () => import('@/features/identity-capture/AccountApprove'),
    // A key is what callers write and needn't resemble its module: this long name loads
    // `IdCardExpired`. Either can be renamed without the other.
    comp_mf_account_opening_fail_identity_card_expired_date: () => import('@/features/account-opening/IdCardExpired'),

    // Account opening
    OnBoarding: 'OnBoarding',
    nationality: WhatIsYourNationality,
    SevenEleven,
    NDID_Error_Message_All,
    Bank: UploadBankDetails,
    AllDetails,
    Personal: NDID_Personal_Details,

    // Provident fund: joining and risk level
    RiskResultCurrentMF: AccountResult,
    RiskResultPVDwithMF: AccountResult,
    RiskResultPVDwithNewPVDMF: AccountResult,
    comp_pvd_risk_screen_1: () => import('@/features/suitability/comp_pvd_risk_screen_1'),
    comp_pvd_risk_screen_2: () => import('@/features/suitability/comp_pvd_risk_screen_2'),
    RiskResultPVDwithoutMF: AccountResult,
    Unitholder_New_Risk: () => import('@/features/suitability/Unitholder_New_Risk'),
    PVDOnboadingVerifyMember: () => import('@/features/pvd-onboarding/PVDOnboadingVerifyMember'),
    PVDOnboardingChooseNationality: () => import('@/features/pvd-onboarding/PVDOnboardingChooseNationality'),
    PVDOnboardingDOPA: () => import('@/features/pvd-onboarding/PVDOnboardingDOPA'),
    PVDOnboardingPassport: () => import('@/features/pvd-onboarding/PVDOnboardingPassport'),

    // Provident fund: contribution
    PVD_deposit_rate: () => import('@/features/pvd-changes/PVD_deposit_rate'),
    PVD_complete_deposit_rate: FundResult,
    errorTransactionChangeCon: FundResult,
    PVD_Change_Investment_Specify_Contribution_Allocation_step_1: NewSplit,
    PVD_Change_Investment_Specify_Contribution_Allocation_step_2_investment_plan_A: InvestmentPlan,
    PVD_Change_Investment_Specify_Contribution_Allocation_step_2_investment_plan_B: InvestmentPlan,
    PVD_Change_Investment_Specify_Contribution_Allocation_step_2_select_plan_A: SelectPlan,
    PVD_Change_Investment_Specify_Contribution_Allocation_step_2_select_plan_B: SelectPlan,
    // The arrow has no braces, so it returns the promise of `import()`. With braces it would need
    // a `return`; otherwise the loader would yield nothing, and `satisfies` could no longer match
    // the row to a page.
    PVD_Change_Investment_Specify_Contribution_Allocation_step_3: () =>
      import('@/features/pvd-changes/split/ConfirmSplit'),
    PVD_Change_Investment_Specify_Contribution_Allocation_Success: FundResult,
    PVD_Change_Investment_Specify_Contribution_Allocation_Pending: PendingOrders,

    // Provident fund: investment plan
    PVD_Change_Investment_Manage_Investment_Single: () => import('@/features/pvd-changes/plan/ManageInvestment'),
    // The steps of a single plan are the type of switching, the plan and the confirmation. With
    // several funds the choice of a fund comes first, so each of these modules stands one number
    // later there: `SwitchingType` is step 1 here and step 2 in the rows for `Multiple`.
    PVD_Change_Investment_Single_step_1: () => import('@/features/pvd-changes/plan/SwitchingType'),
    PVD_Change_Investment_Single_step_2: () => import('@/features/pvd-changes/plan/ChoosePlan'),
    PVD_Change_Investment_Single_step_3: () => import('@/features/pvd-changes/plan/ConfirmPlan'),
    PVD_Change_Investment_Single_Cancel_Success: FundResult,
    PVD_Change_Investment_Single_Transaction_Fail: FundResult,
    PVD_Change_Investment_Single_Transaction_Success: FundResult,
    PVD_Change_Investment_Single_Transaction_Pending: PendingOrders,
    // This is the same module as for a single plan, in an arrow of its own. `import()` of one path
    // always yields the same module, so both names share its code and its module-level state.
    PVD_Change_Investment_Multiple_Manage_Investment: () => import('@/features/pvd-changes/plan/ManageInvestment'),
    // Only the flow for several funds has this step, and it moves the others up by one:
    // `ChoosePlan` is step 2 for a single plan but step 3 here, `ConfirmPlan` step 3 but step 4. A
    // page shared by both flows can't take its next step from a fixed number.
    PVD_Change_Investment_Multiple_step_1: () => import('@/features/pvd-changes/plan/SelectFund'),
    PVD_Change_Investment_Multiple_step_2: () => import('@/features/pvd-changes/plan/SwitchingType'),
    PVD_Change_Investment_Multiple_step_3: () => import('@/features/pvd-changes/plan/ChoosePlan'),
    PVD_Change_Investment_Multiple_step_4: () => import('@/features/pvd-changes/plan/ConfirmPlan'),
    PVD_Change_Investment_Multiple_Transaction_Fail: FundResult,
    PVD_Change_Investment_Multiple_Transaction_Success: FundResult,
    PVD_Change_Investment_Multiple_Cancel_Success: FundResult,
    PVD_Change_Investment_Multiple_Transaction_Pending: PendingOrders,

    // Provident fund: transfer between funds
    PVD_Change_Investment_Transfer_step_1: () => import('@/features/pvd-changes/transfer/SourceFund'),
    // Step 2 of a transfer has two pages: this one, and the one ending in `_edit`, where the
    // amounts are.
    PVD_Change_Investment_Transfer_step_2: () => import('@/features/pvd-changes/transfer/TransferTypes'),
    PVD_Change_Investment_Transfer_step_2_edit: () => import('@/features/pvd-changes/transfer/TransferAmounts'),
    // After this page the numbers no longer give one path. Step 4 has seven names, for the split,
    // the plans of fund A and of fund B, and their selection; step 5 has three, of which a
    // transfer confirms with the one that fits its way through step 4.
    PVD_Change_Investment_Transfer_step_3_select_plan: () => import('@/features/pvd-changes/transfer/TargetPlan'),
    PVD_Change_Investment_Transfer_step_4_contribution_allocation_select_one_only: TodaysSplit,
    PVD_Change_Investment_Transfer_step_4_specify_proportion: NewSplit,
    PVD_Change_Investment_Transfer_step_4_contribution_allocation: TodaysSplit,
    PVD_Change_Investment_Transfer_step_4_investment_plan_A: InvestmentPlan,
    PVD_Change_Investment_Transfer_step_4_investment_plan_B: InvestmentPlan,
    PVD_Change_Investment_Transfer_step_4_select_plan_A: SelectPlan,
    PVD_Change_Investment_Transfer_step_4_select_plan_B: SelectPlan,
    PVD_Change_Investment_Transfer_step_5_confirm_transferring_between_funds: () =>
      import('@/features/pvd-changes/transfer/TransferSummary'),
    PVD_Change_Investment_Transfer_step_5_contributionAllocation_confirm: ConfirmTransfer,
    PVD_Change_Investment_Transfer_step_5_reAllocate_confirm: ConfirmTransfer,
    PVD_Change_Investment_Transfer_Transaction_Pending: PendingOrders,
    PVD_Change_Investment_Transfer_Cancel_Success: FundResult,
    PVD_Change_Investment_Transfer_Transaction_Success: FundResult,
    PVD_Change_Investment_Transfer_Transaction_Fail: FundResult,

    // Provident fund: history and reports
    Contribution_Rate_Change_History: () => import('@/features/pvd-history/Contribution_Rate_Change_History'),
    Contribution_Rate_Change_History_Detail: () =>
      import('@/features/pvd-history/Contribution_Rate_Change_History_Detail'),
    Contribution_Rate_Change_History_Success: FundResult,
    Contribution_Rate_Change_History_Fail: FundResult,
    // Three histories share the list `FundHistory`, and their orders share `FundOrder`. The names
    // of the pairs follow no pattern: this list goes with `Transfer_Between_Funds_History_Detail`,
    // `Switching_History` with `HistoryPage`, and `Contribution_Allocation_History` with
    // `History_Contribution_Allocation`. The name of a detail page therefore can't be made by
    // adding an ending to that of its list.
    Transfer_Between_Funds_History: () => import('@/features/pvd-history/FundHistory'),
    Transfer_Between_Funds_History_Detail: () => import('@/features/pvd-history/FundOrder'),
    transactionHistoryProvidenceFund: () => import('@/features/pvd-history/HistoryMenu'),
    Switching_History: () => import('@/features/pvd-history/FundHistory'),
    // `HistoryPage` sounds general, but it's the order that belongs to `Switching_History` right
    // above. The other two histories have their own names for the same module.
    HistoryPage: () => import('@/features/pvd-history/FundOrder'),
    Switching_Transacctions_History_Transaction_Fail: FundResult,
    Switching_Transacctions_History_Transaction_Success: FundResult,
    Contribution_Allocation_History: () => import('@/features/pvd-history/FundHistory'),
    History_Contribution_Allocation: () => import('@/features/pvd-history/FundOrder'),
    Contribution_Allocation_History_Transaction_Fail: FundResult,
    Contribution_Allocation_History_Transaction_Success: FundResult,
    Provident_Fund_Report: () => import('@/features/pvd-reports/Provident_Fund_Report'),
    Investment_Policy: () => import('@/features/pvd-reports/Investment_Policy'),
    Successful_Sent_Email: () => import('@/features/pvd-reports/Successful_Sent_Email'),
    Fail_Sent_Email: () => import('@/features/pvd-reports/Fail_Sent_Email'),
    Financial_Transaction: () => import('@/features/pvd-reports/Financial_Transaction'),
    Statement_of_Provident_Fund_Switching_Rebalancing: () =>
      import('@/features/pvd-reports/Statement_of_Provident_Fund_Switching_Rebalancing'),
    Statement_of_Provident_Fund: () => import('@/features/pvd-reports/Statement_of_Provident_Fund'),

    // Retirement planner
    SNVLpersonal_info: () => import('@/features/retirement-planner/SNVLpersonal_info'),
    SNVLprovident_fund: () => import('@/features/retirement-planner/SNVLprovident_fund'),
    SNVLinvestment_amount: () => import('@/features/retirement-planner/SNVLinvestment_amount'),
    SNGetStart: () => import('@/features/retirement-planner/SNGetStart'),
    VLScore: () => import('@/features/retirement-planner/VLScore'),
    SNregisterPVD: () => import('@/features/retirement-planner/SNregisterPVD'),

    // Settings
    Settings: 'SettingsStack',
    AppSettings: () => import('@/features/settings/AppSettings'),
    ConfirmDeleteAccount: () => import('@/features/settings/ConfirmDeleteAccount'),
    EnterSN_DeleteAccount: () => import('@/features/settings/EnterSN_DeleteAccount'),
    DeleteAccountSuccess: () => import('@/features/settings/DeleteAccountSuccess'),
    ContactCallCenter: () => import('@/features/settings/ContactCallCenter'),
    AboutPdf: per('documentName', () => import('@/ui/documents/AboutPdf')),
    Profile: () => import('@/features/settings/Profile'),
    FAQ: 'FAQStack',
    About: () => import('@/features/settings/About'),
    ManageDevice: () => import('@/features/settings/ManageDevice'),
    SuccessDeleteDevice: () => import('@/features/settings/SuccessDeleteDevice'),
    SendEmailDeleteDevice: () => import('@/features/settings/SendEmailDeleteDevice'),
    Account_detail: () => import('@/features/settings/Account_detail'),
    InformationScreen: accountInformation,
    BankDetailScreen: accountInformation,
    WorkLocation: accountInformation,
    IdCardAddress: accountInformation,
    CurrentLocation: accountInformation,
    DocumentLocation: accountInformation,
    SourceIncome: accountInformation,
    PersonalInformationSetting: 'PersonalInformationStack',

    // Credentials
    Help: () => import('@/features/session/Help'),
    ChangePassword: 'ChangePasswordStack',
    select_account_type_forgot: () => import('@/features/credentials/select_account_type_forgot'),
    select_forgot: () => import('@/features/credentials/select_forgot'),
    unable_to_proceed_forgot: CredentialNotice,
    // This page has its own module, while many of its neighbours go to `CredentialNotice`. That
    // one tells its cases apart by the row's name, so a row can't simply be pointed at it: the
    // notice must know the new name too.
    nouser_pvd: () => import('@/features/credentials/nouser_pvd'),
    confirm_email_forgot_pvd: () => import('@/features/credentials/confirm_email_forgot_pvd'),
    unable_to_send_email_dummy: CredentialNotice,
    email_pvd: () => import('@/features/credentials/email_pvd'),
    unsuccess_changemail: CredentialNotice,
    incorrectusertype: CredentialNotice,
    nomigrate: CredentialNotice,
    checkusertype: CredentialNotice,
    changeSuccess: CredentialNotice,
    checkErorOkta: CredentialNotice,
    changeEror: CredentialNotice,
    newEmail: () => import('@/features/credentials/newEmail'),
    succeseChangepassword: CredentialNotice,
    registeredEmail: CredentialNotice,
    successUpdateEmail: CredentialNotice,
    changeEmailEror: CredentialNotice,
    emailErrorOkta: CredentialNotice,
    newSelfPassword: () => import('@/features/credentials/newSelfPassword'),
    oldSelfPassword: () => import('@/features/credentials/oldSelfPassword'),
    changePasswordError: CredentialNotice,
    changeSelfPasswordSuccess: CredentialNotice,
    changeSelfPasswordErrorOkta: CredentialNotice,
    changeMobileSuccess: CredentialNotice,
    newMobile: () => import('@/features/credentials/newMobile'),
    mobileErrorOkta: CredentialNotice,
    changeMobileError: CredentialNotice,
    confirmChangeEmail: () => import('@/features/credentials/confirmChangeEmail'),
    unable_user_in_okta: CredentialNotice,
    transaction_fail_change_email: CredentialNotice,
    new_otp: () => import('@/features/credentials/new_otp'),

    // Consents and tax
    Regulations_for_Foreigners: () => import('@/features/consents/Regulations_for_Foreigners'),
    ConsentMarketing: () => import('@/features/consents/ConsentMarketing'),
    ConsentFund: () => import('@/features/consents/ConsentFund'),
    PrivacyPolicy: () => import('@/features/consents/PrivacyPolicy'),
    TermsAndConditionSetting: () => import('@/features/consents/TermsAndConditionSetting'),
    FundTerms: () => import('@/features/consents/FundTerms'),
    PrefixPdpa: () => import('@/features/consents/PrefixPdpa'),
    crsFormList: () => import('@/features/kyc/crsFormList'),
    crsFormCountry: () => import('@/features/kyc/crsFormCountry'),
    crsCondition: () => import('@/features/kyc/crsCondition'),
    crsFormError: () => import('@/features/kyc/crsFormError'),

    // Customers of the earlier systems
    SecretQuestion: 'SecretQuestionNavigator',
    Fernlink: 'FernlinkStack',
    Converted_customer: 'ConvertedCustomerStack',
    PVD_Portfolio: 'PVDPortfolioStack',
    add_account_pvd: AddAccount,
    Not_available_acc: CredentialNotice,

    // Nothing leads here
    FundRiskDetail: () => import('@/features/suitability/unopened/FundRiskDetail'),
    RiskExpired: () => import('@/features/suitability/unopened/RiskExpired'),
    Unitholder_Risk_List: () => import('@/features/suitability/unopened/Unitholder_Risk_List'),
    SelectAccount: per('fund.fund_no', () => import('@/features/cart/unopened/SelectAccount')),
    successfuly: () => import('@/features/payment/unopened/successfuly'),
    Article: () => import('@/features/feed/unopened/Article'),
    NewFeed: BannerPage,
    NewFeedNoMF: BannerPage,
    NewFeedMerge: BannerPage,
    NewFeedPVD: BannerPage,
    NewManualButton: BannerPage,
    LanguageSelection: () => import('@/features/sign-up/unopened/LanguageSelection'),
    PDPA: PDPAAgreement,
    PDPAPrompt: PDPANotification,
    SettingPincode,
    SettingPincodeSuccess,
    Company_Information: () => import('@/features/pvd-reports/unopened/Company_Information'),
    AccountManagement: () => import('@/features/settings/unopened/AccountManagement'),
    ResetPassword: () => import('@/features/credentials/unopened/ResetPassword'),
    successfully_email: () => import('@/features/credentials/unopened/successfully_email'),
    newUsername: () => import('@/features/credentials/unopened/newUsername'),
    confirmChangeMobile: () => import('@/features/credentials/unopened/confirmChangeMobile'),
  },
  /**
   * The tab home, in the order of its bar. A name leads to its tab from everywhere; those that also stand in `Main` open
   * over a page there, and lead back to it.
   */
  Tabs: {
    Feed: 'FeedRouter',
    Funds: 'FundsStack',
    // This tab and `Cart` are pages; the other three rows are names of stacks, whose first page
    // the tab shows. The keys of `Tabs` also become the type `tab` in `Names`, so a row added here
    // is a new tab to the compiler as well.
    Portfolio: () => import('@/features/portfolio/Portfolio'),
    Cart,
    Settings: 'SettingsStack',
  },
  FeedRouter: {
    // `Feed` is the tab and also the page inside it. The stack is named a second time in
    // `ConvertedCustomerStack`, under the key `FeedRouter`, so a page added here can be opened
    // from there too.
    Feed: () => import('@/features/feed/Feed'),
  },
  FundsStack: {
    // The first place matters: the `Funds` tab names only the stack, and so opens at this row.
    Funds: () => import('@/features/fund-catalogue/FundListScreen'),
    // Nothing leads here
    SinglePage: () => import('@/features/fund-catalogue/unopened/SinglePageScreen'),
  },
  SettingsStack: {
    // The name `Settings` stands in `Main` and `Tabs` for this stack, and here for its first page.
    // Its parameter type is built from all three rows, so it accepts what this page takes as well
    // as `{ screen: 'Logout' }` and the like.
    Settings: () => import('@/features/settings/Settings'),
    Logout: () => import('@/features/settings/Logout'),
    PaymentOptions: () => import('@/features/settings/PaymentOptions'),
    PaymentInformation: () => import('@/features/settings/PaymentInformation'),
    // Nothing leads here
    Edit: () => import('@/features/settings/unopened/Edit'),
  },
  RiskAssessmentStack: {
    // `serverScores()` is asked when the loader runs, not when the table is built, so the choice
    // follows the store as it is at that moment. It must agree with the choice in `Result` below:
    // `OneQuestion` goes with `ScoredResult`, `Questions` with `Result`. Changing the condition in
    // one row alone would pair questions with the result page of the other kind.
    Questions: () =>
      serverScores() ? import('@/features/suitability/OneQuestion') : import('@/features/suitability/Questions'),
    ErrorMessageBack,
    // It asks the store anew instead of keeping the answer from `Questions`, since the two loaders
    // run at different times and have no state in common but the store.
    Result: () =>
      serverScores() ? import('@/features/suitability/ScoredResult') : import('@/features/suitability/Result'),
    List: () => import('@/features/suitability/List'),
    PreQuestion: () => import('@/features/suitability/PreQuestion'),
  },
  DashboardNavigator: {
    // The stack has just this page, and `Main` has a row of the same name that opens the stack.
    // Seen from outside, `Dashboard` is the row in `Main`, which leads here.
    Dashboard: () => import('@/features/portfolio/Dashboard'),
  },
  PaymentNavigator: {
    [alone]: true,
    Password,
    // The stack opens with `Password`, not with this page: the mark `[alone]` is no page, so
    // `Password` is the first. Moving this row above it would let the stack open without asking
    // for the password first.
    StartInvestment: () => import('@/features/payment/StartInvestment'),
    ConfirmSubscription: () => import('@/features/payment/ConfirmSubscription'),
    SelectBank: per('item.OrderId', () => import('@/features/payment/SelectBank')),
    Bank: per('data.OrderId', () => import('@/features/payment/Bank')),
    SuccessPayment,
    FailedPayment,
    WebViewPayment: () => import('@/features/payment/WebViewPayment'),
    KBankApprovePayment: () => import('@/features/payment/KBankApprovePayment'),
    VudLoading: () => import('@/features/payment/VudLoading'),
    Otp,
  },
  RspNavigator: {
    // Whoever opens `RSP` without naming a page lands here. Cancelling a plan isn't a row of this
    // stack but a stack within it, `CancelRSP`.
    HistoricalTransaction: () => import('@/features/orders/plans/HistoricalTransaction'),
    SelectFund: () => import('@/features/orders/plans/SelectFund'),
    Contribute: per('fund.fund_no', () => import('@/features/orders/plans/Contribute')),
    SetFrequency: () => import('@/features/orders/plans/SetFrequency'),
    BankSelect: () => import('@/features/orders/plans/BankSelect'),
    Completion: () => import('@/features/orders/plans/Completion'),
    CancelRSP: 'CancelRspNavigator',
    ErrorMessageBack,
    Password,
  },
  CancelRspNavigator: {
    CancelSavingsPlan: () => import('@/features/orders/plans/CancelSavingsPlan'),
    // This page lies two stacks below `Main`. To open it from there the parameters are nested once
    // for each stack: `RSP` with `{ screen: 'CancelRSP', params: { screen: 'SendCancelRequest' }
    // }`.
    SendCancelRequest: () => import('@/features/orders/plans/SendCancelRequest'),
    HasBeenCanceled: () => import('@/features/orders/plans/HasBeenCanceled'),
    ErrorMessageBack,
  },
  AtsNavigator: {
    ATS: SetupATS,
    ATSSetup: SetupATS,
    // The two rows above are one loader under two names, and `ATS` is also the row in `Main` that
    // opens this stack. As `ATS` is the first of them, it's the one shown when no page is named.
    UploadDocuments: () => import('@/features/orders/debit/UploadDocuments'),
    ATSComplete: () => import('@/features/orders/debit/ATSComplete'),
    ErrorMessageBack,
  },
  TopUpNavigator: {
    // The password row of this stack is called `CheckPassword`, as in those for redeeming and
    // switching. The plain name `Password` would, from outside, mean the page in `Main`;
    // `CheckPassword` means the one here, since this is the first of the three stacks.
    Amount: () => import('@/features/orders/top-up/Amount'),
    ConfirmTopUp: () => import('@/features/orders/top-up/ConfirmTopUp'),
    CheckPassword: Password,
  },
  RedeemNavigator: {
    Pick: () => import('@/features/orders/redeem/Pick'),
    HowManyUnits: () => import('@/features/orders/redeem/HowManyUnits'),
    HowMuch: () => import('@/features/orders/redeem/HowMuch'),
    Confirm: () => import('@/features/orders/redeem/Confirm'),
    ErrorMessageBack,
    CheckPassword: Password,
    // Nothing leads here
    SendRedeemRequest: () => import('@/features/orders/unopened/SendRedeemRequest'),
    CompletionRedeem: () => import('@/features/orders/unopened/CompletionRedeem'),
  },
  SwitchNavigator: {
    SelectFundToSwitch: () => import('@/features/orders/switch/SelectFundToSwitch'),
    FundInfoSwitch: () => import('@/features/orders/switch/FundInfoSwitch'),
    // Where `RedeemNavigator` has `Pick`, `HowManyUnits`, `HowMuch` and `Confirm`, the names here
    // end in `Switch`. Page names are looked up across all stacks and the first match counts, so
    // equal names would lead outside callers to the pages for redeeming.
    PickSwitch: () => import('@/features/orders/switch/PickSwitch'),
    HowManyUnitsSwitch: () => import('@/features/orders/switch/HowManyUnitsSwitch'),
    HowMuchSwitch: () => import('@/features/orders/switch/HowMuchSwitch'),
    ConfirmSwitch: () => import('@/features/orders/switch/ConfirmSwitch'),
    ErrorMessageBack,
    CheckPassword: Password,
    // Nothing leads here
    SendSwitchingRequest: () => import('@/features/orders/unopened/SendSwitchingRequest'),
    CompletionSwitch: () => import('@/features/orders/unopened/CompletionSwitch'),
  },
  SoftOnboarding: {
    [alone]: true,
    Register_Condition,
    LearnMore: () => import('@/features/sign-up/LearnMore'),
    // `OnBoarding` has a `SecureYourAccount` as well, with a different module. From outside the
    // name means this page, because this stack stands earlier in the table; changing the order of
    // the two stacks would change where it leads.
    SecureYourAccount: () => import('@/features/sign-up/SecureYourAccount'),
    SuccessEmail,
    SettingFaceId,
    SettingFingerprintId,
    SettingBiometricSuccess: () => import('@/features/session/SettingBiometricSuccess'),
    add_account_mf: AddAccount,
    // The key says nothing of its content: the page is `DuplicateMember`. It stands in this stack
    // alone, so the bare name is unambiguous.
    errorRefScreen: () => import('@/features/account-opening/DuplicateMember'),
    NewRiskAssessment,
    // Nothing leads here
    StaticIntro: () => import('@/features/sign-up/unopened/StaticIntro'),
    ScrollOnboarding: () => import('@/features/sign-up/unopened/ScrollOnboarding'),
    NameRetrieval: () => import('@/features/sign-up/unopened/NameRetrieval'),
    AgeRetrieval: () => import('@/features/sign-up/unopened/AgeRetrieval'),
    EmailRetrieval: () => import('@/features/sign-up/unopened/EmailRetrieval'),
    PDPASoftonboarding: PDPAAgreement,
    PDPAPromptSoftonboarding: PDPANotification,
    Register_Intro: () => import('@/features/sign-up/unopened/Register_Intro'),
    SoftOnboardingForm: () => import('@/features/sign-up/unopened/SoftOnboardingForm'),
    SettingPincode,
    SettingPincodeSuccess,
    Detail_soft_register_01: () => import('@/features/sign-up/unopened/Detail_soft_register_01'),
  },
  ChangePasswordStack: {
    [alone]: true,
    // Three stacks have a page called `Email`, but only this one loads
    // `ForgotPasswordEmailScreen`; the other two load `EmailEntry`. The type of `Email` joins the
    // parameters of both modules, and from outside the name means this page.
    Email: () => import('@/features/credentials/ForgotPasswordEmailScreen'),
    Password,
    NewPassword: () => import('@/features/credentials/NewPasswordScreen'),
    Success: CredentialNotice,
  },
  OnBoarding: {
    [alone]: true,
    // This is the page that `OnBoarding` opens with when none is named. The stack is marked
    // `[alone]`, so it may also be entered further on, and a page here can't count on the ones
    // above it having been shown.
    TermsAndCondition: () => import('@/features/consents/TermsAndCondition'),
    Selfie: () => import('@/features/identity-capture/Selfie'),
    ShowSelfie: () => import('@/features/identity-capture/ShowSelfie'),
    AccountOpeningIntro: () => import('@/features/account-opening/AccountOpeningIntro'),
    Poll,
    ScanOrUpload: () => import('@/features/earlier-forms/ScanOrUpload'),
    WhatIsYourNationality,
    UploadCreditCard: () => import('@/features/earlier-forms/UploadCreditCard'),
    PersonalDetails: () => import('@/features/earlier-forms/PersonalDetails'),
    OccupationDetails: () => import('@/features/earlier-forms/OccupationDetails'),
    FamilyDetails: () => import('@/features/earlier-forms/FamilyDetails'),
    UploadBankDetails,
    StartFunding: () => import('@/features/account-opening/StartFunding'),
    UnableToProceed: () => import('@/features/account-opening/UnableToProceed'),
    UnableToProceed_Poll: () => import('@/features/account-opening/UnableToProceed_Poll'),
    // `ConvertedCustomerStack` gives the name `Disclaimer` to another page, `Register_Condition`,
    // which is its first. From outside the name means the page here; the other one is reached
    // through its own stack.
    Disclaimer: () => import('@/features/account-opening/Disclaimer'),
    AllDetails,
    FaceToFaceVerification: () => import('@/features/identity-capture/FaceToFaceVerification'),
    ReferenceCode: () => import('@/features/account-opening/ReferenceCode'),
    ListOfBanks: () => import('@/features/account-opening/ListOfBanks'),
    ListOfIdps: () => import('@/features/account-opening/ListOfIdps'),
    ConfirmAccountOpening: () => import('@/features/account-opening/ConfirmAccountOpening'),
    VerifyBank: () => import('@/features/account-opening/VerifyBank'),
    VerifyMethod: () => import('@/features/account-opening/VerifyMethod'),
    VerifyByNDID,
    IntroNDID: () => import('@/features/account-opening/IntroNDID'),
    SpouseDetail: () => import('@/features/kyc/SpouseDetail'),
    PersonalAdd,
    PersonalOcc,
    PersonalAddforDoc,
    NDID_Error_Message_All,
    NDID_Personal_Details,
    Otp,
    Otp7,
    idcard_front_example: PhotoInstruction,
    take_photo: CaptureHub,
    idcard_front_action: PhotoConfirmation,
    idcard_back_example: PhotoInstruction,
    idcard_back_action: PhotoConfirmation,
    selfie_idcard_example: PhotoInstruction,
    selfie_idcard_action: PhotoConfirmation,
    newCongratulation: () => import('@/features/identity-capture/newCongratulation'),
    otp_form: Otp_form,
    // This is the code page of `SevenEleven`, below. `SevenEleven` also stands in `Main`, but this
    // page doesn't, so from there it has to be opened within `OnBoarding`.
    qr_code: () => import('@/features/account-opening/SevenElevenQrCode'),
    SevenEleven,
    Foreigner_passport_ex: PhotoInstruction,
    Foreigner_passport_action: PhotoConfirmation,
    Foreigner_selfie_passport_ex: PhotoInstruction,
    Foreigner_selfie_passport_action: PhotoConfirmation,
    ndid_mobile_banking: () => import('@/features/account-opening/MobileBanking'),
    // Nothing leads here
    SecureYourAccount: () => import('@/features/account-opening/unopened/SecureYourAccount'),
    Poll_old: () => import('@/features/earlier-forms/unopened/Poll_old'),
    IdentityCard: () => import('@/features/earlier-forms/unopened/IdentityCard'),
    UploadBankDetails_old: () => import('@/features/earlier-forms/unopened/UploadBankDetails_old'),
    LetsVerify: () => import('@/features/earlier-forms/unopened/LetsVerify'),
    ScanPassportVisa: () => import('@/features/identity-capture/unopened/ScanPassportVisa'),
    AllDetails_old: () => import('@/features/earlier-forms/unopened/AllDetails_old'),
    VerificationEmail: () => import('@/features/account-opening/unopened/VerificationEmail'),
    CheckoutKYC: () => import('@/features/account-opening/unopened/CheckoutKYC'),
    HowtoVerifyNDID: () => import('@/features/account-opening/unopened/HowtoVerifyNDID'),
    VerificationFailed: () => import('@/features/account-opening/unopened/VerificationFailed'),
    Pin: () => import('@/features/account-opening/unopened/Pin'),
  },
  FAQStack: {
    // In `Main`, `FAQ` is the row that opens this stack; here it's the list itself. `Topic` is
    // opened for one question, so several topics can be told apart by `data.question`.
    FAQ: () => import('@/features/settings/FAQ'),
    Topic: per('data.question', () => import('@/features/settings/FAQTopic')),
  },
  PersonalInformationStack: {
    PersonalInformationSetting: () => import('@/features/personal-information/PersonalInformationSetting'),
    EditProfileStep_1: () => import('@/features/personal-information/EditProfileStep_1'),
    EditProfileStep_2: () => import('@/features/personal-information/EditProfileStep_2'),
    EditProfileStep_3: EditAddress,
    EditProfileStep_4: EditAddress,
    // Steps 3, 4 and 7 are `EditAddress`, which learns from the row's name which address it
    // corrects. Closing a gap in the numbers or adding a step in between would hand it a name that
    // stands for something else, so its cases have to change together with these keys.
    EditProfileStep_5: () => import('@/features/personal-information/EditProfileStep_5'),
    EditProfileStep_6: () => import('@/features/personal-information/EditProfileStep_6'),
    EditProfileStep_7: EditAddress,
    EditProfileStep_8: () => import('@/features/personal-information/EditProfileStep_8'),
  },
  FernlinkStack: {
    Fernlink: () => import('@/features/conversion/web-platform/Fernlink'),
    TermsFernlink: () => import('@/features/conversion/web-platform/TermsFernlink'),
    SecureAccountFernlink: () => import('@/features/conversion/web-platform/SecureAccountFernlink'),
    VerifyFernlink: () => import('@/features/conversion/web-platform/VerifyFernlink'),
    SuccessFernlink: () => import('@/features/conversion/web-platform/SuccessFernlink'),
  },
  ConvertedCustomerStack: {
    [alone]: true,
    Disclaimer: Register_Condition,
    Select_acc: per('data_params', () => import('@/features/conversion/ConvertSelectAccountScreen')),
    // There are two pages to confirm an account, and the keys hardly tell them apart: this one
    // works by a choice, while `Confirm_acc_none_radio` loads `ConfirmAccountByContact`.
    Confirm_acc: () => import('@/features/conversion/ConfirmAccountByChoice'),
    Otp,
    Otp_form,
    Send_email: SuccessEmail,
    Email: EmailEntry,
    FeedRouter: 'FeedRouter',
    Confirm_acc_none_radio: () => import('@/features/conversion/ConfirmAccountByContact'),
    Confirm_acc_intro: () => import('@/features/conversion/ConfirmAccountIntro'),
    VerifyByNDID,
    Risk_level_your_accept: () => import('@/features/conversion/ConvertRiskLevelScreen'),
    Risk_Result: AccountResult,
    Status_done: () => import('@/features/conversion/ConvertSuccessScreen'),
    PVDOnboardingComplete: () => import('@/features/pvd-onboarding/PVDOnboardingComplete'),
    Not_available_acc: CredentialNotice,
    Check_your_acc: () => import('@/features/conversion/ConvertCheckAccountScreen'),
    RiskAssessment: 'RiskAssessmentStack',
    Converted_step_1: NDID_Personal_Details,
    Converted_step_2: PersonalAdd,
    Converted_step_3: PersonalOcc,
    Converted_step_4_change_all: PersonalAddforDoc,
    Converted_step_5: Poll,
    // Step 6 is the one numbered step with a page of its own here. The others reuse the pages of
    // an account opening: 1 is `NDID_Personal_Details`, 2 `PersonalAdd`, 3 `PersonalOcc`,
    // `4_change_all` `PersonalAddforDoc`, 5 `Poll` and 7 `AllDetails`. A change to one of those
    // shows in both flows, so each has to work under both of its names.
    Converted_step_6: () => import('@/features/kyc/RedemptionAccounts'),
    Converted_step_7: AllDetails,
    Converted_take_photo_idcard_front_example: PhotoInstruction,
    Converted_take_photo_idcard: CaptureHub,
    Converted_take_photo_idcard_front_action: PhotoConfirmation,
    Converted_take_photo_idcard_back_example: PhotoInstruction,
    Converted_take_photo_idcard_back_action: PhotoConfirmation,
    Converted_selfie_idcard_example: PhotoInstruction,
    Converted_selfie_idcard_action: PhotoConfirmation,
    SecretQuestion: 'SecretQuestionNavigator',
    PVDConvertPassportInfo: () => import('@/features/conversion/PVDConvertPassportInfo'),
    WhatIsYourNationality_CC: WhatIsYourNationality,
    Dopa_PVD_Convert: () => import('@/features/conversion/DopaPVDConvert'),
    // Nothing leads here
    Converted_step_4: () => import('@/features/kyc/unopened/MailingAddresses'),
    Converted_soft_register: () => import('@/features/conversion/unopened/ConvertGreetingScreen'),
  },
  SecretQuestionNavigator: {
    // The stack is opened from two places, `SecretQuestion` in `Main` and the row of the same name
    // in `ConvertedCustomerStack`. Its pages can't assume which of the two lies below them.
    SecretQuestion_1: () => import('@/features/conversion/questions/SecretQuestion1'),
    SecretQuestion_2: () => import('@/features/conversion/questions/SecretQuestion2'),
    SecretQuestion_3: () => import('@/features/conversion/questions/SecretQuestion3'),
    // The rows after this one repeat names of `ConvertedCustomerStack`: `Otp_form`, `Otp`, `Email`
    // and `Send_email`. With rows of its own, this stack can go on to a code or an address without
    // leaving for the other.
    Wrong_Answer: () => import('@/features/conversion/questions/WrongAnswer'),
    Otp_form,
    Otp,
    Email: EmailEntry,
    Send_email: SuccessEmail,
    // Nothing leads here
    Info_Passport: () => import('@/features/conversion/unopened/InfoPassport'),
  },
  PVDPortfolioStack: {
    // The key is the same as that of the row in `Main`, which opens this stack; it has no other
    // page.
    PVD_Portfolio: () => import('@/features/portfolio/PvdPortfolio'),
  },
} as const satisfies Record<string, Stack<string>>;

/**
 * This works because of `as const` on the table: a row such as `'Tabs'` keeps its exact text as
 * its type, and `Taken` can recognise it as a stack. Widened to `string`, it would match no stack
 * name. `satisfies` checks the shape without widening it, which a type annotation would not do.
 */
type Stacks = typeof stacks;
/**
 * `Pages extends unknown` is always true; it's there to take a union apart. `keyof` on a union
 * gives only the keys common to all its members, which for `FAQStack` and `DashboardNavigator` is
 * none. Taken one by one they give `FAQ`, `Topic` and `Dashboard`. `Extract` keeps string keys
 * only, so a key that is a symbol never becomes a page name.
 */
type NamesOf<Pages> = Pages extends unknown ? Extract<keyof Pages, string> : never;
/**
 * Collects the rows of one name from all stacks. Where a stack lacks the name, `Name & keyof
 * Pages` is `never` and adds nothing to the union. `Topic` thus yields one row, while `FAQ` yields
 * two: the text `'FAQStack'` from `Main` and the loader from that stack.
 */
type RowsOf<Name, Pages = Stacks[keyof Stacks]> = Pages extends unknown ? Pages[Name & keyof Pages] : never;

/** What a row takes: the parameters in the `PageProps` of its page, or what `given` makes of them for a stack. */
type Taken<Row> = Row extends keyof Stacks
  ? { [Name in NamesOf<Stacks[Row]>]: Within<Name, Taken<Stacks[Row][Name & keyof Stacks[Row]]>> }[NamesOf<Stacks[Row]>]
  : Row extends () => Promise<{ default: infer Page }>
    ? Page extends (props: infer Props) => unknown
      ? Props extends { route?: { params?: infer Params } }
        ? Params
        : undefined
      : never
    : never;
/**
 * Either the parameters themselves, or the page to open with its parameters beside it. `Taken`
 * applies this to each page of a stack with that page's own parameters, so a `screen` can't be
 * combined with `params` of another page. For `FAQStack` the object is `{ screen: 'Topic', params
 * }` with what `Topic` takes, or the same for `FAQ`. In nested stacks `params` may itself be such
 * an object, so stacks must not name each other in a circle: the type would never end.
 */
type Within<Name, Params> = Params | { screen: Name; params?: Params };

/**
 * Because this module has imports, the block adds to `@/navigation/pages` instead of declaring a
 * new module. It exists for the compiler only and leaves nothing at run time. That way the
 * navigation code can use the names of this table without importing it, which would be a circle,
 * as the table imports from there.
 */
declare module '@/navigation/pages' {
  // Interfaces of one name merge, so these members join those that `Names` has already. It must
  // stay an `interface` here: a `type` of the same name would clash instead of merging.
  interface Names {
    /**
     * Every page name of every stack gets one entry, even if it stands in several; its type is the
     * union over all its rows. `Email` therefore accepts the parameters of
     * `ForgotPasswordEmailScreen` or those of `EmailEntry`, and the compiler can't tell which
     * stack a caller means.
     */
    page: { [Name in NamesOf<Stacks[keyof Stacks]>]: Taken<RowsOf<Name>> };
    stack: keyof Stacks;
    tab: keyof Stacks['Tabs'];
  }
}
