/*
 * Registers, while it is being evaluated, which saga serves which dispatched action, and passes on
 * the watcherSaga that the store runs. A watch call pairs a dynamic import with a map from action
 * type to the name of a saga in that module, so no worker is imported directly. The optional third
 * argument decides what a repeated action does while a run is under way. Workers put actions too,
 * so one press can pass through several rows: saveProgress reaches saveProgressSaga, which may put
 * sendPersonalDetails. The closing loop adds some of the types to the pressed set of ./watch.
 */
import * as dashboard from '@/store/slices/dashboard';
import * as feed from '@/store/slices/feed';
import * as fernlink from '@/store/slices/fernlink';
import * as funds from '@/store/slices/funds';
import { changeLanguage, logOut, returnedToApp, storeActivityLog } from '@/store/slices/global';
import { requestLanguageList } from '@/store/slices/languageSelection';
import * as onboarding from '@/store/slices/onboarding';
import * as wizards from '@/store/slices/orderWizards';
import * as payment from '@/store/slices/payment';
import * as profile from '@/store/slices/profile';
import * as reference from '@/store/slices/reference';
import { requestTokenForChangePassword } from '@/store/slices/resetPassword';
import { requestResult, requestSaveRiskFernlink } from '@/store/slices/riskQuiz';
import * as session from '@/store/slices/session';
import { requestDeviceRegister, requestLastLogin } from '@/store/slices/settings';
import { pressed, watch } from './watch';

export { watcherSaga, workerFiles } from './watch';

// Which worker serves which action

watch(() => import('./signIn'), { [session.login.type]: 'loginOktaSaga' });
// The names on the right are plain strings, so renaming a saga in its module has to be followed
// here. They equal the exports letter by letter, as saveProgressSaga in milestones.ts and
// lastLoginWorkerSaga in lastLogin.ts show.
watch(() => import('./passwords'), {
  [session.softOnboardingPasswordConfirmation.type]: 'softOnboardingPasswordConfirmSaga',
  [session.requestChangePassword.type]: 'changePasswordOktaSaga',
});
// A second tap would find the address taken, or the token spent, by the first one.
watch(() => import('./accountCreation'), { [session.createUser.type]: 'createUserOktaSaga' }, 'first');
// The mode belongs to the whole watch call, so setNewPassword can't join the map for ./passwords
// above, which has none. Naming the same module in several calls is cheap, as a module is
// evaluated once however often import() asks for it.
watch(() => import('./passwords'), { [session.setNewPassword.type]: 'setNewPasswordOktaSaga' }, 'first');
watch(() => import('./accountCreation'), { [session.sendEmailCreateUser.type]: 'sendEmailCreateUserSaga' });
watch(() => import('./userLoading'), { [session.pLogin.type]: 'postLoginSaga' });
// The keys are read from the action creators and not typed as strings, so a row still matches when
// a slice changes its prefix. The spelling getRemoteStarage is the slice's own and has to be used
// as it stands.
watch(() => import('./session'), { [logOut.type]: 'logOutSaga', [feed.getRemoteStarage.type]: 'remoteStorageSaga' });
watch(() => import('./profile'), {
  [profile.getProfileData.type]: 'getProfileDataAndDocumentsSaga',
  [profile.getUpdateProfile.type]: 'getUpdateProfileSaga',
  [profile.getDocuments.type]: 'getDocumentsSaga',
  [profile.getSavedDetailsForFernlink.type]: 'getSavedDetailsForFernlinkSaga',
  [profile.receiveProfileAndWorkplaceData.type]: 'getProfileAndWorkPlaceData',
});
// Three calls for one module, because its actions differ in how a repetition is treated:
// acknowledgeDetails has no mode, saveInOrder keeps to the first press, and no editDocument is
// dropped for another.
watch(() => import('./corrections'), { [profile.acknowledgeDetails.type]: 'acknowledgeDetailsSaga' });
watch(() => import('./corrections'), { [profile.saveInOrder.type]: 'saveInOrderSaga' }, 'first');
watch(() => import('./corrections'), { [profile.editDocument.type]: 'editDocumentSaga' }, 'every');
watch(() => import('./customer'), { [profile.askAgain.type]: 'askAgainSaga' }, 'first');
// followOpening is served by ./approval as well. An object holds a key once, so a second saga for
// the same action needs a watch call of its own; the key written twice in one map would leave only
// the later name.
watch(() => import('./progress'), {
  [onboarding.requestUserProgress.type]: 'requestUserProgressSaga',
  [onboarding.requestVerificationStatusSeven.type]: 'verificationStatusSevenSaga',
  [onboarding.approvedAcknowledge.type]: 'approvedAcknowledgeSaga',
  [feed.followOpening.type]: 'followOpeningSaga',
  [feed.finishApplication.type]: 'finishApplicationSaga',
  [onboarding.saveProgressChannel.type]: 'saveProgressChannelSaga',
  [onboarding.setIdentityStatusApi.type]: 'setIdentityStatusSaga',
});
// Works beside followOpeningSaga on the same action. With 'first', a followOpening that is
// repeated while followApprovalSaga runs doesn't begin a second one.
watch(() => import('./approval'), { [feed.followOpening.type]: 'followApprovalSaga' }, 'first');
// Each picture counts: they go out one after the other.
watch(() => import('./documents'), { [onboarding.sendIdCard.type]: 'sendIdCardSaga' }, 'every');
// sendCreditCard also arrives from saveProgressSaga, with isSave set, when milestone 6 is saved
// with data; without data that saga opens the feed tab and puts nothing here.
watch(() => import('./documents'), {
  [onboarding.sendProfilePic.type]: 'profilePictureSaga',
  [onboarding.sendSelfie.type]: 'sendSelfieSaga',
  [onboarding.sendCreditCard.type]: 'sendCreditCardSaga',
});
watch(() => import('./completion'), { [profile.readApplication.type]: 'readApplicationSaga' });
// More a junction than a last step: for milestones 2 to 7 saveProgressSaga can put the action of
// the matching section, which other rows take up. Milestone 4, for example, puts
// sendOccupationDetails if its form has values, and that runs occupationDetailsSaga.
watch(() => import('./milestones'), { [onboarding.saveProgress.type]: 'saveProgressSaga' });
// At milestone 7 saveProgressSaga puts sendBankDetails but writes no milestone itself, so
// everything that follows from that save is up to bankDetailsSaga.
watch(
  () => import('./submission'),
  { [onboarding.sendBankDetails.type]: 'bankDetailsSaga', [onboarding.sendReview.type]: 'sendReviewSaga' },
  'first',
);
watch(() => import('./submission'), { [onboarding.finishOnboarding.type]: 'finishConversionSaga' }, 'first');
watch(() => import('./family'), { [onboarding.sendFamilyDetails.type]: 'familyDetailsSaga' }, 'first');
// Three calls lead into ./identityRequests, because its sagas differ in what a repetition may do.
// This one shows no loader: requestIdentityDataSaga just runs readIdentityData, while the other
// three wrap their work in behindLoader.
watch(() => import('./identityRequests'), { [onboarding.requestIdentityData.type]: 'requestIdentityDataSaga' });
watch(() => import('./identityDetails'), { [onboarding.sendIdentityDetails.type]: 'sendIdentityDetailsSaga' });
// The page of a step waits for its own answer.
watch(
  () => import('./applicant'),
  {
    [onboarding.sendPersonalDetails.type]: 'sendPersonalAddressesSaga',
    [onboarding.sendMailingAddress.type]: 'sendMailingAddressSaga',
  },
  'first',
);
watch(() => import('./occupation'), { [onboarding.sendOccupationDetails.type]: 'occupationDetailsSaga' }, 'first');
watch(() => import('./survey'), { [onboarding.sendObBoardingSurvey.type]: 'onboardingSurveySaga' }, 'first');
// One press, one question to the provider.
watch(() => import('./identityRequests'), { [onboarding.sendIdpValue.type]: 'sendIdpValueSaga' }, 'first');
watch(() => import('./otp'), {
  [onboarding.getOnBoardingOtp.type]: 'getOnBoardingOTPSaga',
  [onboarding.getOnBoardingOTP_Transaction.type]: 'getOnBoardingOTPTransactionSaga',
  [onboarding.updateMobileNo.type]: 'updateMobileNoSaga',
});
watch(() => import('./afterCode'), { [onboarding.checkOnBoardingOtp.type]: 'checkOnBoardingOTPSaga' });
// An order that has begun is not given up for another code.
watch(
  () => import('./afterCode'),
  { [onboarding.checkOnBoardingOTP_Transaction.type]: 'checkOnBoardingOTPTransactionSaga' },
  'first',
);
watch(() => import('./deviceList'), { [requestDeviceRegister.type]: 'deviceRegisterSaga' });
// changeLanguage sets off a chain. loadDataWithNewLanguageSaga puts requestFeed, getAllFunds,
// requestFunds and, for a customer with a unitholder ID, requestPortfolio, which the rows for
// ./feed, ./funds and ./portfolio answer. Without one of those rows its part would not be loaded
// anew.
watch(() => import('./language'), {
  [changeLanguage.type]: 'loadDataWithNewLanguageSaga',
  [storeActivityLog.type]: 'storeActivityLogDataSaga',
});
watch(() => import('./reference'), {
  [reference.requestCountries.type]: 'countriesWorkerSaga',
  [reference.requestCountriesSanction.type]: 'countriesSanctionWorkerSaga',
  [reference.requestGenders.type]: 'gendersWorkerSaga',
  [reference.requestMaritalStatus.type]: 'maritalStatusesWorkerSaga',
  [reference.requestDistricts.type]: 'districtsWorkerSaga',
  [reference.requestDistricts_for_Current_Address.type]: 'districtsCurrentWorkerSaga',
  [reference.requestDistricts_for_Workplace_Address.type]: 'districtsWorkplaceWorkerSaga',
  [reference.requestDistricts_for_Mailing_Address.type]: 'districtsMailingSaga',
  [reference.requestPostcode.type]: 'postcodesWorkerSaga',
  [reference.requestPostcode_for_Current_Address.type]: 'postcodesCurrentSaga',
  [reference.requestPostcode_for_Workplace_Address.type]: 'postcodesWorkplaceSaga',
  [reference.requestPostcode_for_Mailing_Address.type]: 'postcodesMailngSaga',
  [reference.requestProvinces.type]: 'provincesWorkerSaga',
  [reference.requestOccupations.type]: 'occupationsWorkerSaga',
  [reference.requestMonthlyIncomes.type]: 'monthlyIncomesWorkerSaga',
  [reference.requestIncomeSources.type]: 'incomeSourcesWorkerSaga',
  [reference.requestBanksDetails.type]: 'receiveBanksDetailsSaga',
  [reference.requestOnBoarding.type]: 'missingListsSaga',
});

watch(() => import('./feed'), { [feed.requestFeed.type]: 'receiveFeedWorker' });
watch(() => import('./retirement'), { [feed.requestRetirementPlan.type]: 'calculatePlanSaga' });
watch(() => import('./consents'), {
  [feed.getUserPdpa.type]: 'getUserPdpaSaga',
  [feed.getUserConsentFund.type]: 'getUserConsentFundSaga',
  [feed.getUserConsentMaketing.type]: 'getUserConsentMarketingSaga',
  [feed.getUserConsentTaxReduceFund.type]: 'getUserConsentTaxReduceFundSaga',
});
// Apart from the consents that are read above, since an update carries a choice of the customer:
// 'every' lets none of them be dropped for the next.
watch(() => import('./consents'), { [onboarding.updateUserPdpa.type]: 'updateUserPdpaSaga' }, 'every');
watch(() => import('./funds'), {
  [funds.requestFunds.type]: 'fundListWorker',
  [funds.getAllFunds.type]: 'getAllFundsSaga',
  [funds.getFundsCategories.type]: 'getFundsCategoriesSaga',
  [funds.receiveFundHoldings.type]: 'receiveFundHoldingsWorker',
  [funds.getPerformanceChartData.type]: 'receivePerformanceChartData',
  [funds.requestFundsFromSearch.type]: 'searchFundSaga',
  [funds.requestFundsFromFilter.type]: 'filterFundSaga',
  [funds.requestRecommendFundsFromFilter.type]: 'filterRecommendFundSaga',
  [funds.requestRecommendRiskFundsFromFilter.type]: 'filterRecommendRiskFundSaga',
  [funds.getAllRecommendFundsTag.type]: 'getAllRecommendFundsTagSaga',
  [funds.getFundTagById.type]: 'getFundsTagResult',
});
// storeCart answers both the request for the cart and the return to the app. The second makes good
// a save that failed: money.test.ts lets the saving fail, dispatches returnedToApp and finds the
// cart stored.
watch(() => import('./cart'), {
  [dashboard.getRemoteCart.type]: 'storeCart',
  [returnedToApp.type]: 'storeCart',
  [dashboard.setAllFunds.type]: 'loadDataForRemoteCartSaga',
});
// Five of the six actions end in the same saveRemoteCartSaga, because a change to the cart has to
// reach the copy that the service keeps. Under 'every' two quick changes are both carried out;
// dropping the later one would leave an old amount with the service.
watch(
  () => import('./cart'),
  {
    [dashboard.requestSelectFund.type]: 'selectFundSaga',
    [dashboard.successSelectFund.type]: 'saveRemoteCartSaga',
    [dashboard.unselectFund.type]: 'saveRemoteCartSaga',
    [dashboard.changeFundAmount.type]: 'saveRemoteCartSaga',
    [dashboard.successSubscription.type]: 'saveRemoteCartSaga',
    [dashboard.refreshRemoteCart.type]: 'saveRemoteCartSaga',
  },
  'every',
);
watch(() => import('./orderChecks'), {
  [dashboard.getEffectiveDate.type]: 'effectiveDateWorker',
  [dashboard.requestOrderDays.type]: 'orderDaysSaga',
  [dashboard.topUpValidation.type]: 'topUpValidationSaga',
  [dashboard.redeemValidation.type]: 'redeemValidationSaga',
  [dashboard.switchValidation.type]: 'switchValidationSaga',
  [dashboard.requestValidateRiskLevel.type]: 'validateRiskLevelSaga',
  [dashboard.requestPublicValidateRiskLevel.type]: 'publicValidateRiskLevelSaga',
});
watch(() => import('./fundOrders'), {
  [dashboard.getPortfolioForSpecificFund.type]: 'getPortfolioForSpecificFundSaga',
  [dashboard.requestTransactions.type]: 'getTransactionsSaga',
});
// A cancellation that has gone out is seen to its end, also when another one follows.
watch(() => import('./fundOrders'), { [dashboard.cancelTransaction.type]: 'cancelTransactionSaga' }, 'every');
watch(() => import('./portfolio'), {
  [dashboard.requestPortfolio.type]: 'portfolioSaga',
  [dashboard.getTransactionHistory.type]: 'getTransactionHistorySaga',
});
watch(() => import('./providentFund'), {
  [dashboard.requestPortfolioSummary.type]: 'portfolioSummarySaga',
  [dashboard.getPvdToken.type]: 'getPortfolioToken',
});
watch(() => import('./switchTargets'), { [wizards.getFundToSwitch.type]: 'fundToSwitchWorker' });
watch(() => import('./savings'), {
  [wizards.requestATSList.type]: 'receiveATSListWorker',
  [wizards.requestRSPList.type]: 'receiveRSPListWorker',
  [wizards.requestListOfBanks.type]: 'bankListWorker',
  [wizards.uploadATSDetails.type]: 'uploadATSDetailsWorker',
  [wizards.uploadATSImage.type]: 'uploadATSImageWorker',
  [wizards.requestApprovedRSPList.type]: 'receiveRSPApprovedListWorker',
  [wizards.requestListOfFunds.type]: 'receiveListOfFundsWorker',
  [wizards.requestRSPEffectiveDate.type]: 'rspEffectiveDateWorker',
  [wizards.requestRSPValidateRiskLevel.type]: 'validateRiskLevelWorker',
});
// One tap, one plan.
watch(
  () => import('./planOrders'),
  {
    [wizards.requestCreateRSP.type]: 'createRSPWorker',
    [wizards.requestCancelRSP.type]: 'cancelRSPWorker',
  },
  'first',
);
// returnedToApp stands here and in the map for ./cart: one return to the app runs returnSaga as
// well as storeCart, each through its own watch call.
watch(() => import('./purchase'), {
  [payment.requestPendingOrders.type]: 'pendingOrdersSaga',
  [returnedToApp.type]: 'returnSaga',
});
watch(() => import('./receipts'), {
  [payment.followPaidOrder.type]: 'followPaidOrderSaga',
  [dashboard.ordersChanged.type]: 'refreshOrdersSaga',
});
// checkRegistrationKBank stands here, while vudRegistrationSuccess stands in the 'first' call
// below. money.test.ts expects the same of both: after the registration the order that stands is
// paid, and the same action once more only leads back to the tabs.
watch(() => import('./payment'), {
  [payment.checkPaymentStatusKBank.type]: 'finalCheckKBankPaymentSaga',
  [payment.checkPaymentStatusVud.type]: 'finalCheckVudPaymentSaga',
  [payment.checkVUDDsoPaymentStatus.type]: 'checkVudStatusSaga',
  [payment.checkRegistrationKBank.type]: 'kBankRegistrationPollSaga',
});
watch(() => import('./payment'), { [payment.requestOrder.type]: 'requestOrderSaga' }, 'every');
// One press, one payment.
watch(
  () => import('./payment'),
  {
    [payment.changePayment.type]: 'changePaymentSaga',
    [dashboard.requestSubscription.type]: 'subscriptionSaga',
    [dashboard.topUpRequest.type]: 'topUpSaga',
    [payment.vudRegistrationSuccess.type]: 'vudRegistrationSaga',
  },
  'first',
);
// The removals work on a list that the service stores, and they are carried out in turn. When two
// are dispatched at once and the first one meets a failing service, the second is still done.
watch(
  () => import('./bankPayments'),
  {
    [payment.handleKBankPendingPayment.type]: 'handleKBankPendingPaymentSaga',
    [payment.addPendingPaymentToRemoteCart.type]: 'addPendingPayments',
    [payment.removePendingPaymentToRemoteCart.type]: 'removePendingPayments',
    [payment.removePendingPaymentByTransactionId.type]: 'removePendingPaymentsOf',
  },
  'every',
);
watch(() => import('./suitability'), {
  [requestResult.type]: 'riskResultWorker',
  [requestSaveRiskFernlink.type]: 'saveRiskWorker',
});
watch(() => import('./webPlatform'), {
  [fernlink.requestFernlinkUserDetails.type]: 'requestUserDetailsFernlinkWorker',
  [fernlink.requestFernlinkOTP.type]: 'requestOTPFernlinkWorker',
});
// An account can't be created twice without harm, so this is set apart from the two requests
// above, and a press during the run starts nothing.
watch(
  () => import('./webPlatform'),
  {
    [fernlink.requestAccountCreationAndOTPVerificationFernlink.type]:
      'requestAccountCreationAndOTPVerificationFernlinkWorker',
  },
  'first',
);

// Nothing leads here

watch(() => import('./passwords'), {
  [session.passwordConfirm.type]: 'passwordConfirmSaga',
  [session.sendOTPAction.type]: 'sendOTPSaga',
  [requestTokenForChangePassword.type]: 'getTokenForChangePasswordSaga',
});
watch(() => import('./accountCreation'), {
  [session.checkEmail.type]: 'checkEmailSaga',
  [session.verificationEmailAction.type]: 'verificationEmailOktaSaga',
});
watch(() => import('./session'), { [session.setPdpa.type]: 'setPdpaSaga' });
watch(() => import('./session'), { [session.checkToken.type]: 'checkTokenSaga' }, 'first');
watch(() => import('./progress'), { [onboarding.requestVerificationStatus.type]: 'verificationStatusSaga' });
watch(() => import('./submission'), { [onboarding.sendSignature.type]: 'sendSignatureSaga' }, 'first');
watch(() => import('./earlierReview'), { [onboarding.editData.type]: 'editDataSaga' }, 'every');
// closeVerificationRequestSaga stores the status it is told and, where that is a withdrawn one,
// goes on to startAgain. requestBanksSaga asks for the list only when its payload is truthy.
watch(() => import('./identityRequests'), {
  [onboarding.closeVerificationRequest.type]: 'closeVerificationRequestSaga',
  [onboarding.requestBanks.type]: 'requestBanksSaga',
});
watch(() => import('./occupation'), { [onboarding.verificationSanctionList.type]: 'verificationSanctionListSaga' });
watch(() => import('./lastLogin'), { [requestLastLogin.type]: 'lastLoginWorkerSaga' });
watch(() => import('./language'), { [requestLanguageList.type]: 'languageWorkerSaga' });
watch(() => import('./reference'), {
  [reference.requestDoctypes.type]: 'doctypesWorkerSaga',
  [reference.requestDataForContactOrOccupationsForm.type]: 'receiveDataForContactOrOccupationsFormSaga',
});
watch(() => import('./feed'), { [feed.loadMoreFeed.type]: 'loadMoreFeedData' });
watch(() => import('./funds'), { [funds.getFundsList.type]: 'getFundsListSaga' });
watch(() => import('./providentFund'), { [dashboard.getPVDPortfolioData.type]: 'getPVDPortfolioSaga' });
watch(() => import('./ownOrders'), {
  [wizards.requestEffectiveDate.type]: 'redemptionEffectiveDateWorker',
  [wizards.requestSWEffectiveDate.type]: 'switchEffectiveDateWorker',
});
// The wizards' orders go to ./ownOrders, while redeemRequest and switchRequest of the dashboard
// slice go to ./trades. They are alike in name but run different sagas, so a change to one path
// leaves the other as it was.
watch(
  () => import('./ownOrders'),
  { [wizards.requestRedemption.type]: 'redemptionWorker', [wizards.requestSwitching.type]: 'switchingWorker' },
  'first',
);
watch(
  () => import('./trades'),
  { [dashboard.redeemRequest.type]: 'redeemOrderSaga', [dashboard.switchRequest.type]: 'switchOrderSaga' },
  'first',
);
// Debits an account for an order that already stands: money.test.ts dispatches it after a purchase
// and expects that same order to be booked, and no second one.
watch(() => import('./payment'), { [payment.makeAtsPayment.type]: 'makeAtsPaymentSaga' }, 'first');

/** A customer has pressed for these and waits for what comes. */
for (const { type } of [
  session.login,
  session.passwordConfirm,
  session.softOnboardingPasswordConfirmation,
  session.requestChangePassword,
  session.setNewPassword,
  session.checkEmail,
  session.createUser,
  session.sendEmailCreateUser,
  onboarding.getOnBoardingOtp,
  onboarding.checkOnBoardingOtp,
  onboarding.getOnBoardingOTP_Transaction,
  onboarding.checkOnBoardingOTP_Transaction,
  onboarding.sendIdpValue,
  onboarding.sendPersonalDetails,
  onboarding.sendMailingAddress,
  onboarding.sendOccupationDetails,
  onboarding.sendObBoardingSurvey,
  onboarding.sendBankDetails,
  profile.saveInOrder,
  dashboard.requestSelectFund,
  dashboard.topUpValidation,
  dashboard.redeemValidation,
  dashboard.switchValidation,
  dashboard.redeemRequest,
  dashboard.switchRequest,
  dashboard.cancelTransaction,
  dashboard.requestSubscription,
  dashboard.topUpRequest,
  payment.changePayment,
  payment.makeAtsPayment,
  wizards.requestCreateRSP,
  wizards.requestCancelRSP,
  requestSaveRiskFernlink,
  fernlink.requestFernlinkUserDetails,
  fernlink.requestFernlinkOTP,
  fernlink.requestAccountCreationAndOTPVerificationFernlink,
])
  pressed.add(type);
