import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { TextEntry } from '@/shared/language';
import { useAppDispatch, useText } from '@/store/hooks';
import { scrollDown } from '@/store/slices/onboarding';
import { AppText } from '../AppText';
import { BluePage } from '../BluePage';
import { evenLines } from '../evenLines';
import { HtmlText } from '../HtmlText';
import type { Action } from '../NoticePage';
import { PageTrouble } from '../PageTrouble';
import { Ring } from '../Ring';
import { size, tone } from '../theme';
import { useGoesOn } from '../useGoesOn';
import { TermsButtons } from './TermsButtons';
import { TermsCheckRow } from './TermsCheckRow';

const texts = {
  agree: {
    english: 'I agree with Varnel Terms and Conditions',
    thai: 'ข้าพเจ้ายอมรับเงื่อนไขและข้อ\u2060ตกลงทั้งหมด ขอ\u2060งบลจ. \nวาร์\u2060เนล',
  },
  readFirst: {
    english: 'Please scroll down and accept the terms and conditions',
    thai: 'กรุณาเลื่อนลงและยอมรับข้อตกลง',
  },
};

/** So near to its end a text counts as read. */
const nearEnd = 20;

interface Agreement {
  /** Takes the place of the usual sentence. Null: the one whose word for the terms opens them. */
  text?: string | null;
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
  /** Hears of every tap, also of those that come too early to change anything. */
  onTap?: () => void;
}

interface Props extends Pick<ComponentProps<typeof BluePage>, 'title' | 'leave'> {
  /** The paragraphs in their order, or the text of the service: undefined while that is on its way. */
  terms?: Readonly<Record<string, TextEntry>> | string;
  /** Given when the text could not be had. */
  onRetry?: () => void;
  /** What else there is to say, below the terms. */
  children?: ReactNode;
  /** The mark that `accept` waits for. It can be set once the terms have been read to their end. */
  agreement?: Agreement;
  accept?: Action;
  refuse?: Action;
}

/** Terms on a white card that scrolls by itself, and the answer to them. */
export function TermsPage({ title, leave, terms, onRetry, children, agreement, accept, refuse }: Props) {
  const t = useText();
  const dispatch = useAppDispatch();
  const [isRead, setRead] = useState(false);
  const { goesOn, watch } = useGoesOn(nearEnd);
  useEffect(() => {
    if (goesOn === false) setRead(true);
  }, [goesOn]);
  const asks = agreement !== undefined;
  useEffect(() => {
    if (asks) dispatch(scrollDown(isRead));
  }, [asks, isRead, dispatch]);

  const tick = () => {
    agreement?.onTap?.();
    if (isRead) agreement?.onChange(!agreement.isChecked);
  };
  const buttons = accept && <TermsButtons accept={accept} refuse={refuse} agrees={agreement?.isChecked} />;
  return (
    <BluePage title={title} leave={leave} footer={buttons}>
      <View style={styles.card}>
        {terms === undefined ? (
          <View style={styles.missing}>{onRetry ? <PageTrouble small onRetry={onRetry} /> : <Ring size={48} />}</View>
        ) : (
          <ScrollView
            nestedScrollEnabled
            bounces={false}
            showsVerticalScrollIndicator={false}
            scrollEventThrottle={16}
            {...watch}
            contentContainerStyle={styles.text}
          >
            {typeof terms === 'string' ? (
              <HtmlText kind="terms" html={terms} />
            ) : (
              Object.entries(terms).map(([key, paragraph]) => (
                <AppText key={key} type="t12" style={styles.paragraph}>
                  {t(paragraph)}
                </AppText>
              ))
            )}
          </ScrollView>
        )}
        {goesOn && <View style={styles.fade} />}
      </View>
      {children}
      {agreement && (
        <View style={styles.agreement}>
          <TermsCheckRow
            text={agreement.text === null ? undefined : (agreement.text ?? t(texts.agree))}
            type="t14"
            isChecked={agreement.isChecked}
            isEarly={!isRead}
            onClick={tick}
          />
          <AppText type="t12" style={styles.note}>
            {evenLines(`* ${t(texts.readFirst)}`)}
          </AppText>
        </View>
      )}
    </BluePage>
  );
}

const styles = StyleSheet.create({
  /** As high as the page has room. */
  card: {
    flexGrow: 1,
    height: size(184),
    marginTop: size(16),
    marginBottom: size(8),
    borderRadius: size(12),
    backgroundColor: tone.white,
    overflow: 'hidden',
  },
  missing: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  /** The last line stands clear of the fade. */
  text: { gap: size(16), padding: size(15), paddingBottom: size(63) },
  paragraph: { color: '#000000' },
  fade: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    height: size(60),
    pointerEvents: 'none',
    backgroundImage: 'linear-gradient(rgba(255,255,255,0.25), #ffffff 83%)',
  },
  agreement: { gap: size(8), marginTop: size(16) },
  note: { maxWidth: size(280), color: tone.white },
});
