import { StyleSheet } from 'react-native'

/** Styles shared by full-screen and compact modals. */
export const modalStyles = StyleSheet.create({
  modal: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  headerCloseIcon: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.1)',
    alignItems: 'center',
    justifyContent: 'center'
  },
  headerTitle: { flexShrink: 1 },
  body: { flex: 1, overflow: 'hidden' },
  footer: { padding: 16 },
  compactModal: { flexShrink: 1, overflow: 'hidden' },
  compactModalBody: { paddingBottom: 16 },
  keyboardAwareScrollView: { flexGrow: 0, flexShrink: 1 }
})
