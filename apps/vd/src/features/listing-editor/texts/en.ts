import { counted } from '@vd/shell/texts/counted';

export const listingEditorTexts = {
  'edit_listings.create_header': 'Create listing',
  'edit_listings.edit_header': 'Edit listing',
  'edit_listings.add_photo_caption': 'Add a caption',
  'edit_listings.cancel_dialog_title': 'Leave without saving?',
  'edit_listings.cancel_dialog_description': 'Your changes will be lost.',
  'edit_listings.delete_modal_title': 'Remove floor plan?',
  'edit_listings.delete_modal_description': 'It will no longer show with this listing.',
  'edit_listings.embed_video_header_title': 'Embed video',
  'edit_listings.embed_virtual_tour_title': 'Embed virtual tour',
  'edit_listings.embed_video_header_right_button': 'Add',
  'edit_listings.embed_video.malformed_link':
    'This link is not valid. Please check it and try again.',
  'edit_listings.embed_video.playlist_not_supported':
    "Playlists can't be embedded. Please use the link of a single video.",
  'edit_listings.embed_video.unsupported_platform': "Videos from this website can't be embedded.",
  'edit_listings.footer_next_media': 'Next: media',
  'edit_listings.footer_save_draft': 'Save draft',
  'edit_listings.media_next': 'Next: summary',
  'edit_listings.media_save_draft': 'Save draft',
  'edit_listings.modal_embed_video': 'Embed a video link',
  'edit_listings.modal_embed_virtual_tours': 'Embed a virtual tour link',
  'edit_listings.modal_upload_video': 'Upload from this phone',
  'edit_listings.more_delete': 'Delete',
  'edit_listings.more_enlarge_to_view': 'Enlarge',
  'edit_listings.more_caption': 'Edit caption',
  'edit_listings.more_cover': 'Use as cover',
  'edit_listings.more_review': 'Why it is not shown',
  'edit_listings.floorplan': 'Floor plan',
  'edit_listings.project_photos': 'Photos of the project',
  'edit_listings.project_floorplans': 'Floor plans of the project',
  'edit_listings.no_project_photos': 'There are no photos of this project.',
  'edit_listings.choose': 'Choose',
  'edit_listings.choose_project_photos': 'Choose photos of the project',
  'edit_listings.choose_project_floorplans': 'Choose floor plans of the project',
  'edit_listings.embed_video_link': 'Link or embed code',
  'edit_listings.embed_video_guide': 'How to find the link',
  'edit_listings.embed_guide.open': 'Open your video on {site}.',
  'edit_listings.embed_guide.share': 'Press “Share” below the video.',
  'edit_listings.embed_guide.copy': 'Choose “Copy link”.',
  'edit_listings.embed_guide.paste': 'Come back to Deskora and paste the link.',
  'edit_listings.cover': 'Cover',
  'edit_listings.not_shown': 'Not shown',
  'edit_listings.suspended_cover': "A photo that isn't shown can't be the cover.",
  'edit_listings.move_failed': 'The new order could not be saved. Please try again.',
  'edit_listings.next_details': 'Next: details',
  'edit_listings.no_locations': 'No places found',
  'edit_listings.no_locations_hint_title': "Can't find the place?",
  'edit_listings.no_locations_hint_description': 'Add it yourself',
  'edit_listings.note_title': 'Please note',
  'edit_listings.note_description':
    "The location and the type of property can't be changed after this step.",
  'edit_listings.saved_successful': '{listing} has been saved',
  'edit_listings.tips.missing_project_link': "Can't find your project?",
  'edit_listings.tips.whatsapp_message':
    "Hi, I can't find a project for my listing. Can you help me?",
  'edit_listings.videos_subtitle': 'Listings with a video get more enquiries.',
  'edit_listings.virtual_tours_subtitle': 'Let people look around before they visit.',
  'edit_listings.step.location': 'Location',
  'edit_listings.step.details': 'Details',
  'edit_listings.step.media': 'Media',
  'edit_listings.step.summary': 'Summary',
  'edit_listings.listing_type.hint': 'Select one to continue',
  'edit_listings.listing_type.rental': 'Type of Rental',
  'edit_listings.listing_type.entire_unit': 'Entire Unit',
  'edit_listings.listing_type.room_only': 'Room Only',
  'edit_listings.listing_type.sale':
    'You are creating a listing to <b>sell</b> a unit. Add more details about the unit below',
  'edit_listings.listing_type.rent':
    'You are posting to <b>rent out an entire unit</b>. Now, add more details to your listings!',
  'edit_listings.listing_type.room':
    'You are creating a listing to rent out <b>selected room of a unit</b>. Add more details about the room below.',
  'edit_listings.listing_type.opt':
    'You are posting to <b>rent out a room only</b>. Now, add more details to your listings!',
  'edit_listings.v3_toggle': 'Use the new way to create listings',
  'edit_listings.tips.select_location':
    'Search for the name or the street of the property. We fill in what we know about it.',
  'edit_listings.tips.create_location':
    'Please check the address. Buyers and tenants search by it.',
  'edit_listings.tips.select_property_type': 'Choose the type that stands in the title deed.',
  'edit_listings.view_less': 'View less',
  'edit_listings.view_more': 'View more',
  'edit_listing.fix_errors': 'Please correct the marked fields.',
  'edit_listing.lost_your_changes': 'Your changes will be lost. Do you want to go on?',
  'edit_listing.ad_credit_summary.reactivated': 'Reactivate with credits',
  'edit_listing.ad_credit_summary.resume': 'Resume with credits',
  'edit_listing.ad_credit_summary.resume_free': 'Resume for free',
  'edit_listing.ad_credit_summary.title': 'Credit summary',
  'edit_listing.ad_credit_summary.balance': 'You have {balance}.',
  'edit_listing.ad_credit_summary.short': 'You have {balance}, which is not enough.',
  'edit_listing.ad_credit_summary.total': 'Total',
  'edit_listing.postal_code_note.title': "We don't know this postal code",
  'edit_listing.postal_code_note.note_description_1':
    'If you are sure that it is right, please write to {email} or call {phone}.',
  'edit_listing.postal_code_note.note_description_2':
    'You can save your listing as a draft in the meantime.',
  'edit_listing.publish_on_orl.title': 'Also publish on',
  'edit_listing.publish_on_orl.description_1': 'Reach buyers and tenants on ',
  'edit_listing.publish_on_orl.description_2': 'Orlenta',
  'edit_listing.publish_on_orl.description_3': ' with the same listing.',
  'edit_listing.publish_on_orl.credit_summary': 'Credit summary',
  'edit_listing.publish_on_orl.posting_credit': '{credit} {creditName} Credits',
  'edit_listing.media_gallery_all_albums': 'All media',
  'edit_listing.media_gallery_albums': 'Albums',
  'edit_listing.media_gallery_all_photos': 'All photos',
  'edit_listing.media_gallery_all_videos': 'All videos',
  'edit_listing.media_gallery_recent': 'Recent',
  'edit_listing.media_gallery_last_month': 'This month',
  'edit_listing.media_gallery_no_albums': 'There are no albums that Deskora can see.',
  'edit_listing.media_gallery_empty': 'This album has nothing that a listing can show.',
  'edit_listing.media_gallery_failed': "Your photos can't be read right now.",
  'edit_listing.media_photo': 'Photo',
  'edit_listing.media_video': 'Video',
  'edit_listing.media_gallery_multiselect_selected_title': '{amount} selected',
  'edit_listing.media_gallery_multiselect_photos_title': 'Select photos',
  'edit_listing.media_gallery_multiselect_floorplans_title': 'Select floor plans',
  'edit_listing.media_gallery_multiselect_videos_title': 'Select videos',
  'edit_listing.media_gallery_multiselect_limit_reached_photos':
    'With the photos that are there already, this is the limit.',
  'edit_listing.media_gallery_multiselect_limit_reached_photos_0_uploaded':
    "That's the most photos a listing can have.",
  'edit_listing.media_gallery_multiselect_limit_reached_floorplans':
    'With the floor plans that are there already, this is the limit.',
  'edit_listing.media_gallery_multiselect_limit_reached_floorplans_0_uploaded':
    "That's the most floor plans a listing can have.",
  'edit_listing.media_gallery_multiselect_limit_reached_videos':
    'With the videos that are there already, this is the limit.',
  'edit_listing.media_gallery_multiselect_limit_reached_videos_0_uploaded':
    "That's the most videos a listing can have.",
  'edit_listing.media_gallery_multiselect_limit_reached_virtual_tour':
    'With the virtual tours that are there already, this is the limit.',
  'edit_listing.media_gallery_multiselect_limit_reached_virtual_tour_0_uploaded':
    "That's the most virtual tours a listing can have.",
  'media_gallery.no_access_title':
    'Deskora has no access to your photos. You can allow it in the settings.',
  'media_gallery.limited_access_title': 'Deskora can only see some of your photos.',
  'media_gallery.first_option_title': 'Select more photos',
  'media_gallery.second_option_title': 'Change access in the settings',
  'floorplan.gallery-tooltip': 'Double-tap to zoom',
  floor_per_size: '{value} psf',
  floor_size_exceed_error:
    'The price per size must be at least {minSize}. Please check the floor size.',
  'cross_listing.update_on_orl_alert_title': 'Update on Orlenta as well?',
  'cross_listing.update_on_orl_alert_description':
    'This listing is also on Orlenta. You can update both at once.',
  'cross_listing.update_on_orl_alert_confirm': 'Update both',
  'cross_listing.update_on_orl_alert_decline': 'Only here',
  'suspended_photo.default_reason': 'This photo does not follow our photo guidelines.',
  'suspended_photo.title': 'Why this photo is not shown',
  'suspended_photo.comment': 'Why should we look at it again?',
  'suspended_photo.send_appeal': 'Ask for another review',
  'suspended_photo.appeal_sent': 'We will look at this photo again.',
  'suspended_photo.final': 'This decision is final. Please use another photo.',
  'suspended_photo.moderated.low_quality':
    'We have reviewed this photo: it is too small or blurred.',
  'suspended_photo.moderated.watermark':
    'We have reviewed this photo: it carries a watermark or a logo.',
  'suspended_photo.moderated.contact_details':
    'We have reviewed this photo: it shows contact details.',
  'suspended_photo.moderated.not_the_property':
    'We have reviewed this photo: it does not show the property.',
  'suspended_photo.moderated.inappropriate':
    'We have reviewed this photo: it shows something inappropriate.',
  'suspended_photo.moderated.duplicate':
    'We have reviewed this photo: it is already part of this listing.',
  'suspended_photo.not_moderated.low_quality': 'This photo seems to be too small or blurred.',
  'suspended_photo.not_moderated.watermark': 'This photo seems to carry a watermark or a logo.',
  'suspended_photo.not_moderated.contact_details': 'This photo seems to show contact details.',
  'suspended_photo.not_moderated.not_the_property':
    'This photo does not seem to show the property.',
  'suspended_photo.not_moderated.inappropriate':
    'This photo seems to show something inappropriate.',
  'suspended_photo.not_moderated.duplicate': 'This photo seems to be part of this listing already.',
  ...counted({
    'edit_listings.number_of_floorplan': [
      '{count} floor plan for {name}',
      '{count} floor plans for {name}',
    ],
  }),
};
