export const headers = {
  'promote_listing.active.campaign.title': 'รายงานแคมเปญ',
  'promote_listing.promote.your.listing': 'โปรโมตประกาศของคุณ',
  'promote_listing.promoted.listing': 'ประกาศที่โปรโมต',
  'agent_rating_review.detail.title': 'รีวิว',
  'auto_repost.header_title_edit': 'แก้ไขการโพสต์ใหม่อัตโนมัติ',
  'auto_repost.header_title_schedule': 'ตั้งเวลาโพสต์ใหม่อัตโนมัติ',
  'bulk_action.repost_your_listing': 'โพสต์ประกาศของคุณใหม่',
  'featured_agent.manage_booking.project_insights_header_title': 'ข้อมูลเชิงลึกของโครงการ',
  'tab.with_count': '{name} ใหม่ {count} รายการ'
}
