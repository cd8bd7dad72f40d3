import { renderHook } from '@testing-library/react-native'
import type { Context, PropsWithChildren } from 'react'
import { menuContext, useMenu } from '../../kit/menu/useMenu'
import { usePrevious } from '../hooks/usePrevious'
import { useValue } from '../hooks/useValue'
import { alertDialogContext, useAlertDialog } from './useAlertDialog'
import { BrazeContext, useBraze } from './useBraze'
import { forceUpdateContext, useForceUpdateScreen } from './useForceUpdateScreen'
import { globalSnackbarContext, useGlobalSnackbar } from './useGlobalSnackbar'
import { globalToastContext, useGlobalToast } from './useGlobalToast'
import { mediaModalContext, useMediaScreenModal } from './useMediaScreenModal'
import { mediaScrollContext, useMediaScreenScroll } from './useMediaScreenScroll'
import { segmentAnalyticsContext, useSegment } from './useSegment'
import { tooltipContext, useTooltip } from './useTooltip'

const table: [() => unknown, Context<never>, string][] = [
  [useMenu, menuContext, 'useMenu must be used within a MenuProvider.'],
  [useGlobalSnackbar, globalSnackbarContext, 'useGlobalSnackbar must be used within a GlobalSnackbarProvider.'],
  [useAlertDialog, alertDialogContext, 'useAlertDialog must be used within a AlertDialogProvider.'],
  [useTooltip, tooltipContext, 'useTooltip  must be used within a tooltipContext'],
  [useMediaScreenModal, mediaModalContext, 'useMediaScreenModal must be used within a mediaModalContext.Provider.'],
  [useMediaScreenScroll, mediaScrollContext, 'useMediaScreenScroll must be used within a mediaScrollContext.Provider.'],
  [useSegment, segmentAnalyticsContext, 'useSegment must be used within a AnalyticsProvider.'],
  [useForceUpdateScreen, forceUpdateContext, 'useForceUpdateScreen must be used within a ForceUpdateProvider.'],
  [useGlobalToast, globalToastContext, 'useGlobalToast must be used within a GlobalToastProvider.'],
  [useBraze, BrazeContext, 'useBraze must be used within a BrazeProvider']
] as never

test.each(table)('%p throws if its provider has no value', (useService, { Provider }, message) => {
  const wrapper = ({ children }: PropsWithChildren) => <Provider value={undefined as never}>{children}</Provider>
  expect(() => renderHook(useService, { wrapper })).toThrow(message)
})

test('services do nothing without their provider, but useBraze throws', () => {
  const { result } = renderHook(useGlobalSnackbar)
  result.current.show({ message: 'Lost' })
  expect(result.current.DURATIONS).toBeUndefined()
  expect(renderHook(useMenu).result.current.isVisible()).toBe(false)
  expect(() => renderHook(useBraze)).toThrow('useBraze must be used within a BrazeProvider')
})

test('useValue keeps the first value, and usePrevious returns the last one', () => {
  const { result, rerender } = renderHook((value: number) => [useValue(value), usePrevious(value, 0)], {
    initialProps: 1
  })
  expect(result.current).toEqual([1, 0])
  rerender(2)
  expect(result.current).toEqual([1, 1])
  rerender(3)
  expect(result.current).toEqual([1, 2])
})
