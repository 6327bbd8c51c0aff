import { Image, StyleSheet, View } from 'react-native';

import { Program } from '@/base/constants';
import { SamplePictureUrl } from '@/base/settings';
import Disclosure from '@/components/controls/Disclosure';
import Tag from '@/components/text/Tag';
import { Text } from '@/components/text/Text';
import { useWindow } from '@/platform/useWindow';

type ProfileProps = {
  /** "list", "detail", or anything else for the picture alone. */
  type?: string;
  nick?: string;
  name?: string;
  thumbnail?: string;
  thumbnailSize?: number;
  video?: string;
  description?: string;
  tags?: readonly { name: string; backgroundColor: string }[];
};

/** A person's card, which only the samples use. */
export function Profile({
  type = 'detail',
  nick = '옐루',
  name = '김옐루',
  thumbnail = SamplePictureUrl,
  thumbnailSize = 100,
  video = '',
  description = '언제나 신나는 옐루입니다.',
  tags = [Program.Home, Program.Champ, Program.Gym, Program.Senior],
}: ProfileProps) {
  const { width } = useWindow();
  const size = type === 'list' ? thumbnailSize / 2 : thumbnailSize;
  const picture = (
    <Image
      source={{ uri: thumbnail }}
      style={{ width: size, height: size, borderRadius: size / 2 }}
      resizeMode="stretch"
    />
  );
  const chips = (
    <View style={[styles.tags, type === 'list' ? styles.tagsOfRow : styles.tagsOfCard]}>
      {[...tags]
        .shuffle()
        .slice(0, 2)
        .map((tag) => (
          <Tag key={tag.name} label={tag.name} style={styles.tag} />
        ))}
    </View>
  );
  if (type === 'list') {
    return (
      <View style={[styles.card, styles.row, { maxWidth: width * 0.8 }]}>
        {picture}
        <View style={styles.names}>
          <Text style={styles.rowNick}>{nick}</Text>
          <Text style={[styles.name, styles.rowName]}>{name}</Text>
        </View>
        <View style={styles.end}>
          {chips}
          <Disclosure />
        </View>
      </View>
    );
  }
  if (type !== 'detail') return <View style={styles.card}>{picture}</View>;
  return (
    <View style={[styles.card, styles.column, { maxWidth: width * 0.8 }]}>
      {picture}
      {chips}
      <Text style={styles.nick}>{nick}</Text>
      <Text style={[styles.name, styles.cardName]}>{name}</Text>
      <Text>{video}</Text>
      <Text>{description}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { padding: 10, borderRadius: 15, backgroundColor: 'white' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  column: { alignItems: 'center' },
  names: { marginLeft: 10 },
  end: { flex: 2.5, alignItems: 'flex-end' },
  tags: { flexDirection: 'row' },
  tagsOfRow: { marginRight: 10 },
  tagsOfCard: { marginVertical: 10 },
  tag: { marginHorizontal: 1 },
  nick: { fontSize: 24, fontWeight: 'bold' },
  rowNick: { fontSize: 20 },
  name: { fontSize: 14 },
  rowName: { marginTop: 3, color: '#333333' },
  cardName: { marginTop: 5 },
});
