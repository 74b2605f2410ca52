/*
 * Wires quest states into a state machine on a sleeping scene object and returns its StateManager.
 * Build makes a ring: giving leads to progress, progress to done, done to reward, and reward back
 * to giving. Both public methods hand their states to Sleeping, which creates the object inactive,
 * so the caller has to wake it.
 */
namespace Fenholt.Scenes;

/// <summary>Gives quests one after another. Disabled until the hero talks to the character.</summary>
static class QuestMachine
{
    public static StateManager Build(string name, QuestUtilities quests, SpriteRenderer mark, WaitForRewardState reward)
    {
        var give = new GiveQuestState { _questionMark = mark, _questUtils = quests };
        var done = new QuestDoneState { _rewardState = reward, _questUtils = quests };
        var wait = new QuestInProgressState { _questDoneState = done, _questUtils = quests };
        give._questInProgress = wait;
        (reward._giveQuestState, reward._questUtils, reward._questionMark) = (give, quests, mark);
        return Sleeping(name, quests, give, wait, done, reward);
    }

    /// <summary>For a character with a single quest, which is finished elsewhere.</summary>
    public static StateManager OfOneWish(string name, Errand wish)
    {
        var quests = new QuestUtilities { ComeBackForCompletion = false, _quests = [wish.Quest], _questDestinations = [wish.Place] };
        var give = new GiveQuestState { _questUtils = quests, _openBoxOnStart = false };
        // The state is its own successor, so this ring has no steps for progress, completion or
        // reward.
        give._questInProgress = give;
        return Sleeping(name, quests, give);
    }

    static StateManager Sleeping(string name, QuestUtilities quests, params State[] states)
    {
        var mind = Pieces.Mind(states);
        return new SceneObject(name) { Active = false, Components = { mind, states, quests } }.Require<StateManager>();
    }
}
