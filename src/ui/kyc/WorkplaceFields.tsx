import { StyleSheet, View } from 'react-native';
import type { Address } from '@/shared/addresses';
import type { TextEntry } from '@/shared/language';
import { personalInformationLabels } from '@/shared/texts/profile';
import { useText } from '@/store/hooks';
import { TextField } from '../TextField';
import { size } from '../theme';
import { AddressBlock, type AddressPart } from './AddressBlock';
import { FieldGroup } from './FieldGroup';

interface Props {
  title: TextEntry;
  name: string;
  onName: (name: string) => void;
  address: Address;
  onAddress: (change: Partial<Address>) => void;
  /** Offers only countries that people may have to do with. */
  screened?: boolean;
  onLeave?: (field: 'companyName' | AddressPart, isValid: boolean) => void;
}

/** Where somebody works. */
export function WorkplaceFields({ title, name, onName, address, onAddress, screened, onLeave }: Props) {
  const t = useText();
  return (
    <FieldGroup title={t(title)}>
      <View style={styles.fields}>
        <TextField
          label={t(personalInformationLabels.companyName)}
          onBlue
          maxLength={100}
          value={name}
          onChangeText={onName}
          onBlur={() => onLeave?.('companyName', !!name.trim())}
        />
        <AddressBlock kind="company" screened={screened} address={address} onChange={onAddress} onLeave={onLeave} />
      </View>
    </FieldGroup>
  );
}

const styles = StyleSheet.create({ fields: { gap: size(8) } });
