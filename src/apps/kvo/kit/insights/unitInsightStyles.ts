import type { Vimble } from './useStyles'

const row = { flexDirection: 'row', alignItems: 'center' } as const

export function unitInsightStyles({ color, spacing, typography, borderRadius }: Vimble) {
  const image = { width: '100%', height: 200 } as const
  const secondary = { color: color('text/active/secondary') }
  return {
    addressContainer: { gap: spacing('x1'), padding: spacing('x4') },
    imageContainer: { borderRadius: borderRadius('large'), overflow: 'hidden' },
    mainImageContainer: image,
    mainNoImageContainer: { ...image, alignItems: 'center', justifyContent: 'center' },
    noImageContainer: {
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: color('fill/neutral/secondary')
    },
    blockAndUnitContainer: { flexDirection: 'row', gap: spacing('x3') },
    blockContainer: { flex: 1 },
    blockDataInput: { minHeight: 48 },
    blockModalItem: { ...row, minHeight: 48, paddingHorizontal: spacing('x4') },
    checkListGroup: { gap: spacing('x2') },
    checkListRow: { ...row, minHeight: 44, gap: spacing('x3') },
    checkListDivider: { marginVertical: spacing('x2') },
    tickListGroup: { gap: spacing('x2') },
    tickListRow: { ...row, gap: spacing('x2') },
    tickListSubItemLabel: { ...typography('caption/s'), ...secondary },
    missingAddressAlert: { margin: spacing('x4') },
    missingAddressSubmitContainer: { padding: spacing('x4') },
    missingAddressSuccessContainer: { flex: 1, justifyContent: 'center', padding: spacing('x4') },
    missingAddressSuccessContent: { alignItems: 'center', gap: spacing('x6') },
    missingAddressSuccessTextContainer: { alignItems: 'center', gap: spacing('x2') },
    missingAddressSuccessBodyText: { ...typography('body/s'), ...secondary, textAlign: 'center' }
  } as const
}
