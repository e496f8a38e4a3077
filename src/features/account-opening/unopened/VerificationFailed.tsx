/*
 * Offers three ways on after a provider's refusal: another method, another bank, or a call to
 * customer service.
 */
import refused from '@/assets/pictures/notice-refused';
import { back, go } from '@/navigation/go';
import { callCenter } from '@/platform/callCenter';
import { mapOnboarding as texts } from '@/shared/texts/onboarding';
import { useText } from '@/store/hooks';
import { Header } from '@/ui/Header';
import { NoticePage } from '@/ui/NoticePage';
import { chooseMethod } from '../chooseMethod';

/** The chosen provider could not vouch for the customer. */
export default function VerificationFailed() {
  const t = useText();
  // chooseMethod asks mayStillSend and clears the failed channel before it moves on. The way to
  // ListOfBanks is a bare go, so nothing in the onboarding state is cleared here.
  return (
    <NoticePage
      header={<Header stepBarEnabled={false} onLeftPress={back} />}
      picture={refused}
      title={t(texts.verySorry)}
      text={t(texts.idpChoose)}
      action={{ content: t(texts.RegisterMethod), onPress: chooseMethod }}
      second={{ content: t(texts.SelectAnoBank), onPress: () => go('ListOfBanks') }}
      or={t(texts.wordOr)}
      link={{ content: t(texts.Contactcustomer), onPress: callCenter }}
    />
  );
}
