import { StyleSheet, View } from 'react-native';
import { useAppSelector, useText } from '@/store/hooks';
import { size } from '../theme';
import { wordsOf } from './accountWords';
import { chosenOf } from './chosenAccounts';
import { EarlierCard } from './EarlierCard';

/** The accounts that come along, to be read. */
export function ChosenCards() {
  const t = useText();
  return (
    <View style={styles.cards}>
      {useAppSelector(chosenOf).map((account) => (
        <EarlierCard key={account.UnitholderId} {...wordsOf(account, t)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ cards: { gap: size(8), marginBottom: size(24) } });
