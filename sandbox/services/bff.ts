import { service } from '../service'

export const bff = service()

bff.get('/users/me', c => {
  const { id, umstId, username, email, firstName, lastName, fullName, phone, roles } = c.var.agent
  return c.json({ agentId: id, umstid: umstId, username, email, firstName, lastName, fullName, mobile: phone, roles })
})
