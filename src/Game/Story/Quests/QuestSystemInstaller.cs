/*
 * Hands an existing QuestSystem to the base installer, marked as eager.
 */
namespace Fenholt.Story;

public sealed class QuestSystemInstaller(QuestSystem questSystem) : Installer<QuestSystem>(questSystem, isEager: true);
