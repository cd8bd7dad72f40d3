/*
 * Builds the copier component from the core entry of the table.
 */
import { createCopier } from '../../copier/createCopier'
import { packages } from '../table'

export const Copier = createCopier(packages.core)
