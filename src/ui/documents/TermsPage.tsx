import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { TextEntry } from '@/shared/language';
import { useAppDispatch, useText } from '@/store/hooks';
import { scrollDown } from '@/store/slices/onboarding';
import { AppText } from '../AppText';
import { AwaitingButton } from '../AwaitingButton';
import { evenLines } from '../evenLines';
import { Header } from '../Header';
import { HtmlText } from '../HtmlText';
import { Icon } from '../Icon';
import type { Action } from '../NoticePage';
import { PrimaryButton } from '../PrimaryButton';
import { Screen } from '../Screen';
import { heightPercentageToDP, isPad, size, tone, widthPercentageToDP } from '../theme';
import { TermsCheckRow } from './TermsCheckRow';

const texts = {
  close: { english: 'Close', thai: 'ปิด' },
  agree: {
    english: 'I agree with Varnel Terms and Conditions',
    thai: 'ข้าพเจ้ายอมรับเงื่อนไขและข้อตกลงทั้งหมด ขอ\u2060งบลจ. \nวาร์\u2060เนล',
  },
  readFirst: {
    english: 'Please scroll down and accept the terms and conditions',
    thai: 'กรุณาเลื่อนลงและยอมรับข้อตกลง',
  },
};

/** So near to its end a text counts as read. */
const nearEnd = 20;

interface Agreement {
  /** Takes the place of the usual sentence. */
  text?: string;
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
  /** Hears of every tap, also of those that come too early to change anything. */
  onTap?: () => void;
}

interface Props {
  title: string;
  /** The way out, by an arrow or a cross. Without one the page is left by its buttons alone. */
  leave?: { icon?: 'left' | 'x'; onPress: () => void };
  /** The paragraphs in their order, or the text of the service. */
  terms: Readonly<Record<string, TextEntry>> | string;
  /** What else there is to say, below the terms. */
  children?: ReactNode;
  /** The mark that `accept` waits for. It can be set once the terms have been read to their end. */
  agreement?: Agreement;
  accept?: Action;
  refuse?: Action;
}

/** Terms on a white card that scrolls by itself, and the answer to them. */
export function TermsPage({ title, leave, terms, children, agreement, accept, refuse }: Props) {
  const t = useText();
  const dispatch = useAppDispatch();
  const [isRead, setRead] = useState(false);
  const seen = useRef({ height: 0, offset: 0, whole: Number.POSITIVE_INFINITY }).current;
  const look = (now: Partial<typeof seen>) => {
    const { height, offset, whole } = Object.assign(seen, now);
    if (height > 0 && height + offset >= whole - nearEnd) setRead(true);
  };
  const asks = agreement !== undefined;
  useEffect(() => {
    if (asks) dispatch(scrollDown(isRead));
  }, [asks, isRead, dispatch]);

  const tick = () => {
    agreement?.onTap?.();
    if (isRead) agreement?.onChange(!agreement.isChecked);
  };
  const cross = leave?.icon === 'x' && {
    leftElement: <Icon name="x" size={size(30)} color={tone.white} />,
    leftLabel: t(texts.close),
  };
  const header = (
    <Header {...cross} onLeftPress={leave?.onPress} stepBarEnabled={false} containerStyles={styles.head} />
  );
  const buttons = accept && (
    <View style={styles.buttons}>
      {refuse && <PrimaryButton {...refuse} kind="clear" style={styles.half} />}
      <AwaitingButton
        {...accept}
        missing={agreement?.isChecked === false && { words: t(texts.readFirst) }}
        style={refuse ? styles.half : styles.single}
      />
    </View>
  );
  return (
    <Screen ground="blue" header={header} footer={buttons}>
      <AppText type="l24" role="heading" style={styles.onBlue}>
        {title}
      </AppText>
      <View style={styles.card}>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onLayout={({ nativeEvent }) => look({ height: nativeEvent.layout.height })}
          onContentSizeChange={(_width, whole) => look({ whole })}
          onScroll={({ nativeEvent }) => look({ offset: nativeEvent.contentOffset.y })}
          contentContainerStyle={styles.text}
        >
          {typeof terms === 'string' ? (
            <HtmlText html={terms} />
          ) : (
            Object.entries(terms).map(([key, paragraph]) => (
              <AppText key={key} type="t12" style={styles.paragraph}>
                {t(paragraph)}
              </AppText>
            ))
          )}
        </ScrollView>
        <View style={styles.fade} />
      </View>
      {children}
      {agreement && (
        <View style={styles.agreement}>
          <TermsCheckRow
            text={agreement.text ?? t(texts.agree)}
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
    </Screen>
  );
}

const styles = StyleSheet.create({
  /** The line of the arrow, not its box, begins at the column. */
  head: { paddingHorizontal: size(13) },
  onBlue: { color: tone.white },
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
  buttons: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: size(16),
    paddingBottom: heightPercentageToDP(4),
  },
  single: { width: widthPercentageToDP(isPad ? 34 : 60) },
  half: { flex: 1 },
});
