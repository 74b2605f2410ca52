namespace Fenholt.Data;

// These travel with the document; the game neither reads nor changes them.
public sealed class AchievemntData;

public sealed class ProviderData;

public sealed class PurchaseData;

public sealed class QuestData;

public sealed class UserAttributionData;

public sealed class UserResearcheData;

public sealed class UserResearcheDataConfig;
