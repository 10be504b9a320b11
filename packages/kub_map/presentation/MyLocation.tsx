/*
 * Follows the customer's position through Leaflet's location events. Each event moves a dot on the
 * map and stores the position in state, which the button needs to fly there. Until the first event
 * there is neither dot nor button.
 */
import type { LatLng, Map as LeafletMap } from 'leaflet';
import * as leaflet from 'leaflet';
import { useEffect, useState } from 'react';
import { useControlNames } from 'sarvo_ui';

/** A blue dot where the customer is, and a button that brings it into view. */
export function MyLocation({ map }: { readonly map: LeafletMap }) {
  const names = useControlNames();
  const [position, setPosition] = useState<LatLng>();
  useEffect(() => {
    // The start at [0, 0] is never seen, as the dot joins the map only once it has a real
    // position.
    const dot = leaflet.circleMarker([0, 0], {
      radius: 7,
      weight: 3,
      color: '#FFFFFF',
      fillColor: '#0077C8',
      fillOpacity: 1,
    });
    map.on('locationfound', ({ latlng }) => {
      dot.setLatLng(latlng).addTo(map);
      setPosition(latlng);
    });
    // Watching reports every move but leaves the view alone; only the button moves it.
    map.locate({ watch: true });
    return () => {
      map.stopLocate();
      dot.remove();
    };
  }, [map]);
  if (position === undefined) return null;
  return (
    <button
      type="button"
      aria-label={names.myLocation}
      onClick={() => map.flyTo(position)}
      className="kub-map-location"
    >
      <svg
        width="24"
        height="24"
        viewBox="0 0 24 24"
        aria-hidden="true"
        fill="none"
        stroke="#383838"
        strokeWidth="1.5"
      >
        <circle cx="12" cy="12" r="6" />
        <circle cx="12" cy="12" r="2" fill="#383838" />
        <path d="M12 2.5V6M12 18v3.5M2.5 12H6M18 12h3.5" strokeLinecap="round" />
      </svg>
    </button>
  );
}
