import { StyleSheet, View } from 'react-native';
import { AppText } from './AppText';
import { riskQuiz } from './pictures/images/riskQuiz';
import { Picture } from './pictures/Picture';
import { TapCard } from './TapCard';
import { Colors, heightPercentageToDP, MainResponsiveFontSize, moderateScale, shadow, size, tone } from './theme';

export interface Answer {
  text: string;
  score: string | number;
}

interface CardProps {
  letter: string;
  answer: Answer;
  selected: boolean;
  onPress: () => void;
  lineColor?: string;
  /** It may be chosen along with others. */
  several?: boolean;
}

/** One answer; the chosen one has a line around it and a tick. */
export const AnswerCard = ({ letter, answer, selected, onPress, several, lineColor = tone.blue }: CardProps) => (
  <TapCard
    role={several ? 'checkbox' : 'radio'}
    aria-checked={selected}
    often
    width="100%"
    borderRadius={15}
    borderColor={lineColor}
    borderWidth={selected ? 1 : 0}
    onPress={onPress}
    style={styles.card}
  >
    <AppText style={styles.text}>{`${letter.toUpperCase()}. ${answer.text}`}</AppText>
    {selected && (
      <View style={[AnswerOptionsStyles.checkedCardIcon, styles.tick]}>
        <Picture of={riskQuiz.checkIcon} width={size(16)} color={tone.press} />
      </View>
    )}
  </TapCard>
);

interface Question {
  answers?: Readonly<Record<string, Answer>>;
  selectedAnswer?: Answer['score'];
}

/** The answers of a question as cards, in their order. */
export default function AnswerOptions({ answers = {}, selectedAnswer }: Question, onSelect: (answer: Answer) => void) {
  const options = Object.entries(answers);
  if (options.length === 0) return undefined;
  return options.map(([letter, answer]) => (
    <AnswerCard
      key={letter}
      letter={letter}
      answer={answer}
      selected={answer.score === selectedAnswer}
      lineColor={Colors.green01}
      onPress={() => onSelect({ ...answer })}
    />
  ));
}

const answerCard = {
  marginBottom: moderateScale(16),
  borderRadius: heightPercentageToDP(2),
  backgroundColor: Colors.white01,
  ...shadow.lift,
};
const answerText = { fontSize: MainResponsiveFontSize.font15, fontWeight: '400', color: Colors.black01 } as const;

/** The page of a question, from its number down to its answers. */
export const AnswerOptionsStyles = StyleSheet.create({
  container: { flexGrow: 1, padding: '8%' },
  textQuestionNumber: { paddingBottom: '4%', fontSize: MainResponsiveFontSize.font12, fontWeight: 'bold' },
  textQuestion: { fontSize: MainResponsiveFontSize.font20, fontWeight: '300' },
  answerContainer: { flexGrow: 1, paddingVertical: '4%' },
  buttonUnselected: answerCard,
  buttonSelected: { ...answerCard, borderWidth: 1, borderColor: Colors.blue02 },
  wrapperContainer: { alignItems: 'center', paddingHorizontal: '2%' },
  textAnswerContainer: {
    flexDirection: 'row',
    paddingVertical: moderateScale(20),
    paddingLeft: moderateScale(16),
    paddingRight: moderateScale(32),
  },
  textAnswerContainerChecked: { flexDirection: 'row', width: '90%', padding: '8%' },
  textAnswerLetter: answerText,
  textAnswer: { ...answerText, paddingRight: moderateScale(15) },
  textAnswerSelected: { padding: '8%' },
  checkedCardIcon: {
    position: 'absolute',
    right: moderateScale(4),
    width: moderateScale(24),
    height: moderateScale(24),
    borderRadius: moderateScale(12),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.green01,
    ...shadow.lift,
  },
  imgStyle: { width: moderateScale(14), height: moderateScale(14) },
});

const styles = StyleSheet.create({
  card: {
    justifyContent: 'center',
    minHeight: size(64),
    paddingVertical: size(8),
    paddingLeft: size(16),
    paddingRight: size(48),
  },
  text: { ...answerText, lineHeight: size(24) },
  tick: { right: size(16) },
});
