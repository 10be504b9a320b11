/** A quiet grey ground on which the pins stand out. */
export const silverMapStyle = [
  { elementType: 'geometry', stylers: [{ color: '#f2f2f2' }] },
  { elementType: 'labels.icon', stylers: [{ visibility: 'off' }] },
  { elementType: 'labels.text.fill', stylers: [{ color: '#666666' }] },
  { elementType: 'labels.text.stroke', stylers: [{ color: '#f6f6f6' }] },
  { featureType: 'administrative', elementType: 'geometry', stylers: [{ color: '#d1d1d1' }] },
  { featureType: 'poi', elementType: 'geometry', stylers: [{ color: '#ededed' }] },
  { featureType: 'road', elementType: 'geometry', stylers: [{ color: '#ffffff' }] },
  { featureType: 'road.highway', elementType: 'geometry', stylers: [{ color: '#d1d1d1' }] },
  { featureType: 'transit', stylers: [{ visibility: 'off' }] },
  { featureType: 'water', elementType: 'geometry', stylers: [{ color: '#c9d3d9' }] },
];
