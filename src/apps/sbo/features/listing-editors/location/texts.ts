export const texts = {
  common_other: 'Other',
  select_project_placeholder: 'Choose a project',
  select_township_placeholder: 'Choose a township'
}
