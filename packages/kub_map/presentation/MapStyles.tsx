/** What the map library needs of its style sheet. The sheet itself names pictures that the bundler can't follow. */
export function MapStyles() {
  // With `href` and `precedence`, React moves the style into the document head and keeps one copy
  // per `href`, however many maps are shown. `css` is declared further down, which works because
  // it is read at render, after the module has loaded.
  return (
    <style href="kub-map" precedence="default">
      {css}
    </style>
  );
}

/**
 * Order matters where selectors weigh the same: the general `.leaflet-pane` level of 400 must
 * precede the levels for tiles (200) and markers (600), or it would win over them. Likewise a tile
 * is hidden until Leaflet adds `leaflet-tile-loaded`, whose rule must come later. The `!important`
 * limits keep a page's own image rules from shrinking tiles and pins. The last rule styles the
 * button of `MyLocation`.
 */
const css = `
.leaflet-container { overflow: hidden; position: relative; background: #EDEDED; outline-offset: -2px;
  font: 12px/1.5 Lexend, "Noto Sans", system-ui, sans-serif; -webkit-tap-highlight-color: transparent }
.leaflet-pane, .leaflet-tile, .leaflet-marker-icon, .leaflet-tile-container, .leaflet-pane > svg,
.leaflet-zoom-box, .leaflet-image-layer, .leaflet-layer { position: absolute; left: 0; top: 0 }
.leaflet-tile, .leaflet-marker-icon { user-select: none; -webkit-user-drag: none }
.leaflet-container .leaflet-tile, .leaflet-container .leaflet-marker-icon { max-width: none !important; max-height: none !important; padding: 0 }
.leaflet-tile { visibility: hidden }
.leaflet-tile-loaded { visibility: inherit }
.leaflet-touch-zoom, .leaflet-touch-drag.leaflet-touch-zoom { touch-action: none }
.leaflet-zoom-animated { transform-origin: 0 0 }
svg.leaflet-zoom-animated { will-change: transform }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1) }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none }
.leaflet-zoom-anim .leaflet-zoom-hide { visibility: hidden }
.leaflet-pane { z-index: 400 }
.leaflet-tile-pane { z-index: 200 }
.leaflet-overlay-pane { z-index: 400 }
.leaflet-marker-pane { z-index: 600 }
.leaflet-pane > svg { pointer-events: none }
.leaflet-grab { cursor: grab }
.leaflet-dragging .leaflet-grab { cursor: grabbing }
.leaflet-interactive { cursor: pointer }
.leaflet-bottom { position: absolute; bottom: 0; z-index: 1000 }
.leaflet-right { right: 0 }
.leaflet-control-attribution { padding: 0 4px; background: rgb(255 255 255 / 0.8); color: #383838; font-size: 10px }
.kub-map-location { position: absolute; top: 8px; right: 8px; width: 44px; height: 44px; padding: 0; border: 0;
  display: flex; align-items: center; justify-content: center; border-radius: 8px; background: #FFFFFF;
  box-shadow: 0 2px 12px #7D7D7D40; cursor: pointer }
`;
