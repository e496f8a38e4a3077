import { StyleSheet, View } from 'react-native';
import { icons } from '@/assets/icons';
import { AppText } from '@/ui/AppText';
import { Icon, type IconName } from '@/ui/Icon';
import { size, tone } from '@/ui/theme';
import { Part } from '../Part';

const names = Object.keys(icons) as IconName[];
/** They stand in groups of sixteen. */
const groups = ['Ways', 'Marks', 'Tools', 'Money', 'People, papers, places', 'Safety', 'Contact and the rest'];

export default function Icons() {
  return groups.map((group, index) => (
    <Part key={group} name={group}>
      <View style={styles.icons}>
        {names.slice(index * 16, index * 16 + 16).map((name) => (
          <View key={name} style={styles.icon}>
            <Icon name={name} size={size(24)} />
            <AppText type="t12" style={{ color: tone.grey }}>
              {name}
            </AppText>
          </View>
        ))}
      </View>
    </Part>
  ));
}

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', flexWrap: 'wrap', rowGap: size(16), paddingTop: size(8) },
  icon: { width: '25%', alignItems: 'center', gap: size(8) },
});
