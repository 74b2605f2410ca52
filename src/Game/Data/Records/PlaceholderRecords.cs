namespace Fenholt.Data;

// These travel with the document; the game neither reads nor changes them.
public class AchievemntData;

public class ProviderData;

public class PurchaseData;

public class QuestData;

public class UserAttributionData;

public class UserResearcheData;

public class UserResearcheDataConfig;
