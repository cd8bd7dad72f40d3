/**
 * The part of Leaflet's style sheet that a map without controls needs. An import of the sheet itself would load it with
 * the app's first screen.
 */
export const leafletStyles = `
.leaflet-container { overflow: hidden; font: 10px/1.4 system-ui, sans-serif; -webkit-tap-highlight-color: transparent }
.leaflet-container.leaflet-touch-zoom { touch-action: pan-x pan-y }
.leaflet-container.leaflet-touch-drag.leaflet-touch-zoom { touch-action: none }
.leaflet-pane, .leaflet-layer, .leaflet-tile, .leaflet-tile-container { position: absolute; left: 0; top: 0 }
.leaflet-tile-pane { z-index: 200 }
.leaflet-marker-pane { z-index: 600 }
.leaflet-marker-icon { position: absolute; left: 0; top: 0 }
.leaflet-tile { visibility: hidden; user-select: none; -webkit-user-drag: none }
.leaflet-tile-loaded { visibility: inherit }
.leaflet-zoom-animated { transform-origin: 0 0 }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1) }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none }
.leaflet-grab { cursor: grab }
.leaflet-dragging .leaflet-grab { cursor: grabbing }
.leaflet-bottom.leaflet-right { position: absolute; right: 0; bottom: 0; z-index: 800; pointer-events: none }
.leaflet-control { pointer-events: auto; padding: 0 4px; background: rgba(255, 255, 255, 0.8); color: #333 }
`
