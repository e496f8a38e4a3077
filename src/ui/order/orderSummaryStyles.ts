import { StyleSheet } from 'react-native';
import { Colors, heightPercentageToDP, size } from '../theme';

const text = { fontSize: size(16), lineHeight: size(24), color: Colors.white01 };

/** The pages about an order of one fund, on blue. */
export default StyleSheet.create({
  container: { flex: 1, paddingHorizontal: '8%' },
  textContainer: { height: heightPercentageToDP(40), justifyContent: 'center' },
  titleText: { ...text, fontSize: size(30), lineHeight: size(40), fontWeight: '500' },
  mainDateContainer: { width: '100%', paddingBottom: size(17), borderBottomWidth: 1, borderColor: Colors.white06 },
  dateContainer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: size(8) },
  text,
  bold: { fontWeight: '600' },
  textAlignCenter: { textAlign: 'center' },
  textDenomination: { ...text, fontSize: size(20), lineHeight: size(40) },
  nextButton: { flexDirection: 'row', justifyContent: 'flex-end', width: '100%', marginBottom: size(35) },
  marginBottom24: { marginBottom: size(48) },
  infoTableContainerStyle: { marginTop: size(46), marginBottom: size(23) },
});
