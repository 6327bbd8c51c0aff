import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useDimensionInsets } from '@/components/header/useDimensionInsets';
import { colors } from '@/components/look/theme';
import Swiper from '@/components/swiper/Swiper';
import { useParams } from '@/navigation/navigation';
import type { RouteParams } from '@/navigation/routes';

import { ZoomablePicture } from './ZoomablePicture';

const urlsOf = (list: Partial<RouteParams['ImageZoomViewer']>['imageList']) =>
  Array.isArray(list) ? list.flatMap(({ fileUrl, imagePath }) => fileUrl || imagePath || []) : [];

/** A viewer on white in which each picture zooms on its own. */
export default function ImageZoomViewer() {
  const { imageList, image } = useParams<'ImageZoomViewer'>();
  const urls = urlsOf(imageList);
  const [start] = useState(() => Math.max(0, urls.indexOf(image ?? '')));
  const [current, setCurrent] = useState(start);
  const { wWidth, contentHeight, top } = useDimensionInsets();
  return (
    <View style={styles.screen}>
      {urls.length > 0 && (
        <Swiper
          data={urls}
          width={wWidth}
          height={contentHeight - top}
          keyExtractor={(url, index) => `${url}-${index}`}
          loop={false}
          showIndicator={false}
          defaultIndex={start}
          onSnapToItem={setCurrent}
          maxPointers={1} // two fingers zoom
          renderItem={({ item, index }) => (
            <ZoomablePicture uri={item} label={`사진 ${index + 1}`} current={index === current} />
          )}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.white } });
