/*
 * Draws the map in the browser with Leaflet, which changes the page by itself, outside React. An
 * effect creates the map in an empty element and puts it into state; only the render after that
 * adds the pins and the location button, which need a live map. Each pin is a component that
 * renders nothing and keeps one Leaflet marker in step with its props.
 */
import type { Map as LeafletMap } from 'leaflet';
import * as leaflet from 'leaflet';
import { useEffect, useRef, useState } from 'react';
import { useDependency } from 'sarvo_core';
import { WebPages } from 'sarvo_shared_core';
import { type MapProps, mapDefaults, type StoreMarker } from './MapProps.ts';
import { MapStyles } from './MapStyles.tsx';
import { MyLocation } from './MyLocation.tsx';
import { storePin } from './storePin.ts';

/** Draws the map from tiles. */
export function MapView({
  target,
  markers,
  zoom = mapDefaults.zoom,
  minMaxZoom: [minZoom, maxZoom] = mapDefaults.minMaxZoom,
  myLocationEnabled = mapDefaults.myLocationEnabled,
}: MapProps) {
  const area = useRef<HTMLDivElement>(null);
  const { mapTiles } = useDependency(WebPages);
  const [map, setMap] = useState<LeafletMap>();
  // The target says where the map opens; from then on the customer moves it.
  const [start] = useState({ target, zoom });

  // The map is rebuilt, and the customer's view lost, whenever a dependency changes. That is why
  // the zoom limits are unpacked into numbers: a new array with the same limits changes nothing.
  useEffect(() => {
    if (area.current === null) return;
    const created = leaflet.map(area.current, {
      center: [start.target.latitude, start.target.longitude],
      zoom: start.zoom,
      minZoom,
      maxZoom,
      zoomControl: false,
    });
    // Drops Leaflet's own prefix; the attribution of the tiles stays.
    created.attributionControl.setPrefix(false);
    leaflet.tileLayer(mapTiles.url, { minZoom, maxZoom, attribution: mapTiles.attribution }).addTo(created);
    setMap(created);
    return () => void created.remove();
  }, [start, minZoom, maxZoom, mapTiles]);

  return (
    <div style={{ position: 'relative', display: 'flex', flex: 1, minHeight: 0 }}>
      <MapStyles />
      <div ref={area} style={{ flex: 1, zIndex: 0 }} />
      {map && markers.map((marker) => <StorePinMarker key={marker.id} map={map} marker={marker} />)}
      {map && myLocationEnabled && <MyLocation map={map} />}
    </div>
  );
}

interface StorePinMarkerProps {
  readonly map: LeafletMap;
  readonly marker: StoreMarker;
}

function StorePinMarker({ map, marker }: StorePinMarkerProps) {
  const { position, isSelected, label } = marker;
  // The click handler reads this ref when the tap comes, so a new `onTap` takes effect without
  // rebuilding the pin.
  const tap = useRef(marker.onTap);
  useEffect(() => {
    tap.current = marker.onTap;
  }, [marker]);
  // Compared as numbers, so a new position object with equal values doesn't rebuild the pin.
  const { latitude, longitude } = position;
  useEffect(() => {
    const { markup, size } = storePin(isSelected);
    // The markup is encoded because a bare "#", as in a colour, would end the data URL. The anchor
    // is the middle of the lower edge: a size of 40 gives [20, 40].
    const icon = leaflet.icon({
      iconUrl: `data:image/svg+xml,${encodeURIComponent(markup)}`,
      iconSize: [size, size],
      iconAnchor: [size / 2, size],
    });
    // The offset lifts the chosen pin above its neighbours, which Leaflet otherwise stacks by
    // their height on the screen.
    const pin = leaflet
      .marker([latitude, longitude], { icon, alt: label, title: label, zIndexOffset: isSelected ? 1000 : 0 })
      .on('click', () => tap.current())
      .addTo(map);
    return () => void pin.remove();
  }, [map, latitude, longitude, isSelected, label]);
  return null;
}
