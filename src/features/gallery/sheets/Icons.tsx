/*
 * Shows the whole icon set in titled groups of four columns. The names come from the icon table
 * itself, so a new icon appears without a change here.
 */
import { icons } from '@/assets/icons';
import { textTable } from '@/shared/textTable';
import { useText } from '@/store/hooks';
import { Icon, type IconName } from '@/ui/Icon';
import { size } from '@/ui/theme';
import { Part, Tiles } from '../Part';

const names = Object.keys(icons) as IconName[];
/** They stand in groups of sixteen; the last one takes the rest. */
const groups = Object.values(
  textTable({
    ways: ['Ways', 'ทิศทาง'],
    marks: ['Marks', 'เครื่องหมาย'],
    tools: ['Tools', 'เครื่องมือ'],
    money: ['Money', 'การเงิน'],
    people: ['People, papers, places', 'บุคคล เอกสาร สถานที่'],
    safety: ['Safety', 'ความปลอดภัย'],
    contact: ['Contact and the rest', 'การติดต่อและอื่น ๆ'],
  }),
);

export default function Icons() {
  const t = useText();
  return groups.map((group, index) => {
    // Index 2 takes names 32 to 47. The seventh group starts at 96 and has no end, so nothing is
    // cut off. Membership rests on the order of keys in icons: one inserted early shifts those
    // after it.
    const own = names.slice(index * 16, group === groups.at(-1) ? undefined : index * 16 + 16);
    return (
      <Part key={group.english} name={t(group)}>
        <Tiles
          columns={4}
          of={Object.fromEntries(own.map((name) => [name, <Icon key={name} name={name} size={size(24)} />]))}
        />
      </Part>
    );
  });
}
