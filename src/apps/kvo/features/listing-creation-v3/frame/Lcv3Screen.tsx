import { VimbleProvider } from '@feature/listing-creation/flow/VimbleProvider'
import { Lcv3Provider } from '../store/Lcv3Provider'
import { ActiveModule } from './ActiveModule'
import { BaseLayout } from './BaseLayout'
import { DataManagement } from './DataManagement'
import { RouteManagement } from './RouteManagement'

/** Leads an agent through the seven steps of a listing. */
export const Lcv3Screen = () => (
  <VimbleProvider>
    <Lcv3Provider>
      <DataManagement>
        <RouteManagement>
          <BaseLayout>
            <ActiveModule />
          </BaseLayout>
        </RouteManagement>
      </DataManagement>
    </Lcv3Provider>
  </VimbleProvider>
)
