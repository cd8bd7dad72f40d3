import { Platform } from '../theme/Platform'
import { type ArrowSide, getArrowPlacement, getTooltipPlacement, type PlacementInput } from './placement'
import { placeTip } from './placeTip'

const insets = { top: 24, right: 0, bottom: 0, left: 0 }
const at = (x: number, y: number, width = 40, height = 30) => ({ x, y, width, height })
const tall = { tooltipLayoutMeasure: { height: 80 } }

beforeEach(() => jest.spyOn(Platform, 'deviceWidth', 'get').mockReturnValue(360))

it.each<[ArrowSide, Partial<PlacementInput>, [top: number, left: number], [top: number, left: number]]>([
  ['up', { layoutMeasure: at(20, 100) }, [126, 28], [130, 28]],
  ['up', { layoutMeasure: at(200, 100) }, [126, 48], [130, 208]],
  ['up', { layoutMeasure: at(200, 100), customMeasurement: true }, [300, 28], [304, 208]],
  ['up', { layoutMeasure: at(20, 100), customMeasurement: true, showInMiddle: true }, [111, 28], [115, 28]],
  ['down', { layoutMeasure: at(20, 500), ...tall }, [416, 28], [508, 28]],
  ['down', { layoutMeasure: at(20, 500) }, [496, 28], [508, 28]],
  ['down', { layoutMeasure: at(20, 500), showInMiddle: true, ...tall }, [431, 28], [523, 28]],
  ['down', { layoutMeasure: at(20, 500), customMeasurement: true, ...tall }, [384, 28], [476, 40]],
  ['right', { layoutMeasure: at(304, 30) }, [40, 4], [64, 287]],
  ['left', { layoutMeasure: at(304, 30) }, [0, 0], [0, 0]]
])('an arrow that points %s: %j', (arrowDirection, options, box, arrow) => {
  const input = { insets, layoutMeasure: at(0, 0), ...options, arrowDirection }
  const { top, left } = getTooltipPlacement(input)
  expect([top, left]).toEqual(box)
  expect(getArrowPlacement(input)).toEqual({ top: arrow[0], left: arrow[1] })
})

describe.each([320, 360, 900])('in a window %d wide', width => {
  const window = { width, height: 600 }
  const anchors = [0, width / 2, width - 40].flatMap(x => [0, 24, 290, 570].map(y => at(x, y)))
  beforeEach(() => jest.spyOn(Platform, 'deviceWidth', 'get').mockReturnValue(width))

  it.each([undefined, 'up', 'down', 'right'] as const)('tips stay inside (%s)', arrowDirection => {
    for (const layoutMeasure of anchors) {
      for (const customMeasurement of [false, true]) {
        const { box } = placeTip({ window, insets, layoutMeasure, arrowDirection, customMeasurement, ...tall })
        expect(box.left).toBeGreaterThanOrEqual(8)
        expect(box.left + box.width).toBeLessThanOrEqual(width - 8)
        expect(box.top).toBeGreaterThanOrEqual(insets.top)
        expect(box.top + 80).toBeLessThanOrEqual(window.height - 8)
      }
    }
  })

  it('tips go where there is more room, and point at the anchor', () => {
    const low = placeTip({ window, insets, layoutMeasure: at(150, 560), arrowDirection: 'up', ...tall })
    expect(low).toMatchObject({ arrowDirection: 'down', box: { top: 476 } })
    const arrowCentre = low.box.left + Number(low.pointer.left) + 8
    expect(Math.abs(arrowCentre - 170)).toBeLessThanOrEqual(12)
    expect(placeTip({ window, insets, layoutMeasure: at(150, 40), ...tall }).arrowDirection).toBe('up')
  })
})
