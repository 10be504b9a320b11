interface MapPosition {
  readonly latitude: number;
  readonly longitude: number;
}

/** A store on the map. */
export interface StoreMarker {
  readonly id: string;
  readonly position: MapPosition;
  /** Drawn larger and in a lighter red. */
  readonly isSelected: boolean;
  /** The store's name, for screen readers. */
  readonly label: string;
  readonly onTap: () => void;
}

export interface MapProps {
  /** Where the map opens. */
  readonly target: MapPosition;
  readonly markers: readonly StoreMarker[];
  readonly zoom?: number;
  /** How far the customer can zoom out and in. */
  readonly minMaxZoom?: readonly [number, number];
  /** Shows where the customer is, and a button that goes there. */
  readonly myLocationEnabled?: boolean;
}

export const mapDefaults = { zoom: 15, minMaxZoom: [10, 20], myLocationEnabled: true } as const;
