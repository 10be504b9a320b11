import { useEffect, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import GoogleMap, { Marker } from 'react-native-maps';
import { SvgPicture } from 'sarvo_ui';
import { type MapProps, mapDefaults, type StoreMarker } from './MapProps.ts';
import { silverMapStyle } from './silverMapStyle.ts';
import { storePin } from './storePin.ts';

/** Apple's maps know no zoom, only the height from which they are seen, in metres. */
const altitudeAt = (zoom: number) => 1.7e8 / 2 ** zoom;

/** The phone's own map. */
export function MapView({
  target,
  markers,
  zoom = mapDefaults.zoom,
  minMaxZoom: [minZoom, maxZoom] = mapDefaults.minMaxZoom,
  myLocationEnabled = mapDefaults.myLocationEnabled,
}: MapProps) {
  return (
    <GoogleMap
      style={styles.map}
      googleRenderer="LATEST"
      customMapStyle={silverMapStyle}
      // Apple's maps take no style.
      mapType={Platform.OS === 'ios' ? 'mutedStandard' : 'standard'}
      initialCamera={{ center: target, zoom, altitude: altitudeAt(zoom), heading: 0, pitch: 0 }}
      minZoomLevel={minZoom}
      maxZoomLevel={maxZoom}
      showsCompass={false}
      rotateEnabled={false}
      pitchEnabled={false}
      zoomControlEnabled={false}
      showsIndoors={false}
      showsBuildings={false}
      showsUserLocation={myLocationEnabled}
      showsMyLocationButton={myLocationEnabled}
      moveOnMarkerPress={false}
    >
      {markers.map((marker) => (
        // A pin that changes its look is another picture to the map.
        <StorePinMarker key={`${marker.id} ${marker.isSelected}`} marker={marker} />
      ))}
    </GoogleMap>
  );
}

/** By then the pin has been drawn, and the map need not look at it again. */
const drawnAfter = 500;

function StorePinMarker({ marker }: { readonly marker: StoreMarker }) {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDrawn(true), drawnAfter);
    return () => clearTimeout(timer);
  }, []);
  const { markup, size } = storePin(marker.isSelected);
  return (
    <Marker
      coordinate={marker.position}
      anchor={{ x: 0.5, y: 1 }}
      // The same for Apple's maps, which would put its middle there.
      centerOffset={{ x: 0, y: -size / 2 }}
      tracksViewChanges={!isDrawn}
      accessibilityLabel={marker.label}
      onPress={marker.onTap}
    >
      <SvgPicture markup={markup} width={size} height={size} fit="contain" />
    </Marker>
  );
}

const styles = StyleSheet.create({ map: { flex: 1 } });
