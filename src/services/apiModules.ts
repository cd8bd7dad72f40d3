import type { ContainerModule } from 'inversify'
import { AdsProductsModule } from './ads-products/AdsProductsModule'
import { AgentAiProductsModule } from './agent-ai-products/AgentAiProductsModule'
import { AgentInsightsModule } from './agent-insights/AgentInsightsModule'
import { AgentVerifierModule } from './agent-verifier/AgentVerifierModule'
import { AiVideoModule } from './ai-video/AiVideoModule'
import { AuthApiModule } from './authentication/AuthApiModule'
import { BackgroundUploadModule } from './background-upload/BackgroundUploadModule'
import { BffModule } from './bff/BffModule'
import { BillingSelfserveModule } from './billing-selfserve/BillingSelfserveModule'
import { ContentValidatorModule } from './content-validator/ContentValidatorModule'
import { DatascienceRuvaneApiModule } from './datascience-ruvane/DatascienceRuvaneApiModule'
import { DorvelleApiModule } from './dorvelle-api/DorvelleApiModule'
import { ExperimentAgentModule } from './experiment-agent/ExperimentAgentModule'
import { GravonoModule } from './gravono/GravonoModule'
import { LeadManagementModule } from './lead-management/LeadManagementModule'
import { ListingsModule } from './listings/ListingsModule'
import { LocationApiModule } from './location/LocationApiModule'
import { MarketplaceBffApiModule } from './marketplace-bff/MarketplaceBffApiModule'
import { MediaModule } from './media/MediaModule'
import { MediaModeratorModule } from './media-moderator/MediaModeratorModule'
import { PostalCodeValidationApiModule } from './postal-code-validation/PostalCodeValidationApiModule'
import { PreviewModule } from './preview/PreviewModule'
import { ProjectApiModule } from './project/ProjectApiModule'
import { ProjectDetailsApiModule } from './project-details/ProjectDetailsApiModule'
import { QuarloApiModule } from './quarlo/QuarloApiModule'
import { Sf2Module } from './sf2/Sf2Module'
import { WrapperListingsModule } from './wrapper-listings/WrapperListingsModule'

/** The clients of all back-end services, in loading order. */
export const apiModules: readonly ContainerModule[] = [
  AdsProductsModule,
  AgentInsightsModule,
  QuarloApiModule,
  WrapperListingsModule,
  AgentVerifierModule,
  DorvelleApiModule,
  AuthApiModule,
  GravonoModule,
  ExperimentAgentModule,
  LeadManagementModule,
  ProjectApiModule,
  ListingsModule,
  BackgroundUploadModule,
  ContentValidatorModule,
  AiVideoModule,
  LocationApiModule,
  ProjectDetailsApiModule,
  Sf2Module,
  BffModule,
  BillingSelfserveModule,
  PostalCodeValidationApiModule,
  MediaModule,
  PreviewModule,
  MediaModeratorModule,
  MarketplaceBffApiModule,
  DatascienceRuvaneApiModule,
  AgentAiProductsModule
]
