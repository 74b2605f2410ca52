namespace Fenholt.Data;

// These records are part of the cloud document, but the game does not use them.
public sealed class AchievemntData;

public sealed class ProviderData;

public sealed class PurchaseData;

public sealed class QuestData;

public sealed class UserAttributionData;

public sealed class UserResearcheData;

public sealed class UserResearcheDataConfig;
