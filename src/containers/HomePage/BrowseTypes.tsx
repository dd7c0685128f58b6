import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useHomeData } from '@/queries/home';
import { Button } from '@/shared/components/buttons/Button';
import { FlexRow } from '@/shared/components/layout/FlexRow';
import { useAppSelector } from '@/store/hooks';
import { legacyColors } from '@/theme';

import { BoatItem } from './BoatItem';
import { useBrowseByType } from './useBrowseByType';

const FIRST_TILES = 3;
const PLACEHOLDERS = Array.from({ length: FIRST_TILES }, (_, index) => index);

/** The boat types as tiles: the first three, and the others on request. */
export const BrowseTypes = () => {
  const { data } = useHomeData();
  const [collapsed, setCollapsed] = useState(true);
  const isWide = useAppSelector(({ app: { dimensions } }) => dimensions.width > dimensions.height);
  const browse = useBrowseByType();
  const types = data?.browseByType ?? [];
  const isMissing = types.length === 0;

  return (
    <View testID={isMissing ? 'loader' : undefined} style={styles.grid}>
      <FlexRow wrap style={styles.row}>
        {isMissing && PLACEHOLDERS.map((index) => <BoatItem key={index} isWide={isWide} />)}
        {types.slice(0, collapsed ? FIRST_TILES : undefined).map((entry) => (
          <BoatItem
            key={entry.name}
            type={entry.name}
            image={entry.imageUrl}
            isWide={isWide}
            handlePress={() => browse(entry)}
          />
        ))}
      </FlexRow>
      <View style={styles.divider} />
      {isMissing ? (
        <View style={styles.toggle} />
      ) : (
        <Button
          variant="secondary"
          text={collapsed ? 'view more' : 'view less'}
          handlePress={() => setCollapsed(!collapsed)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: { alignSelf: 'stretch' },
  row: { justifyContent: 'space-evenly' },
  divider: { height: 1, backgroundColor: legacyColors.border },
  // The room of the button that comes with the tiles.
  toggle: { height: 48 },
});
