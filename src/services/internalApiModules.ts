import type { ContainerModule } from 'inversify'
import { InternalAdsProductsModule } from './ads-products/AdsProductsModule'
import { InternalAgentAiProductsModule } from './agent-ai-products/AgentAiProductsModule'
import { InternalAgentInsightsModule } from './agent-insights/AgentInsightsModule'
import { InternalAgentVerifierModule } from './agent-verifier/AgentVerifierModule'
import { InternalAiVideoModule } from './ai-video/AiVideoModule'
import { InternalAuthApiModule } from './authentication/AuthApiModule'
import { InternalBackgroundUploadModule } from './background-upload/BackgroundUploadModule'
import { InternalBffModule } from './bff/BffModule'
import { InternalBillingSelfserveModule } from './billing-selfserve/BillingSelfserveModule'
import { InternalContentValidatorModule } from './content-validator/ContentValidatorModule'
import { InternalDatascienceRuvaneApiModule } from './datascience-ruvane/DatascienceRuvaneApiModule'
import { InternalDorvelleApiModule } from './dorvelle-api/DorvelleApiModule'
import { InternalExperimentAgentModule } from './experiment-agent/ExperimentAgentModule'
import { InternalGravonoModule } from './gravono/GravonoModule'
import { InternalLeadManagementModule } from './lead-management/LeadManagementModule'
import { InternalListingsModule } from './listings/ListingsModule'
import { InternalLocationApiModule } from './location/LocationApiModule'
import { InternalMarketplaceBffApiModule } from './marketplace-bff/MarketplaceBffApiModule'
import { InternalMediaModule } from './media/MediaModule'
import { InternalMediaModeratorModule } from './media-moderator/MediaModeratorModule'
import { InternalPostalCodeValidationApiModule } from './postal-code-validation/PostalCodeValidationApiModule'
import { InternalPreviewModule } from './preview/PreviewModule'
import { InternalProjectApiModule } from './project/ProjectApiModule'
import { InternalProjectDetailsApiModule } from './project-details/ProjectDetailsApiModule'
import { InternalQuarloApiModule } from './quarlo/QuarloApiModule'
import { InternalSf2Module } from './sf2/Sf2Module'
import { InternalWrapperListingsModule } from './wrapper-listings/WrapperListingsModule'

/**
 * Internal builds load these after the modules of the services, so that the clients use the environment that a tester
 * chooses.
 */
export const internalApiModules: readonly ContainerModule[] = [
  InternalAdsProductsModule,
  InternalAgentAiProductsModule,
  InternalAgentInsightsModule,
  InternalAgentVerifierModule,
  InternalAiVideoModule,
  InternalAuthApiModule,
  InternalBackgroundUploadModule,
  InternalBffModule,
  InternalBillingSelfserveModule,
  InternalContentValidatorModule,
  InternalDatascienceRuvaneApiModule,
  InternalDorvelleApiModule,
  InternalExperimentAgentModule,
  InternalGravonoModule,
  InternalLeadManagementModule,
  InternalListingsModule,
  InternalLocationApiModule,
  InternalMarketplaceBffApiModule,
  InternalMediaModeratorModule,
  InternalMediaModule,
  InternalPostalCodeValidationApiModule,
  InternalPreviewModule,
  InternalProjectDetailsApiModule,
  InternalProjectApiModule,
  InternalQuarloApiModule,
  InternalSf2Module,
  InternalWrapperListingsModule
]
