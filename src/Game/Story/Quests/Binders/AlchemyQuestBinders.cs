namespace Fenholt.Story;

/// <summary>The quest to send a worker to the alchemy stand, which completes it itself.</summary>
public sealed class AsignToAlchemyQuestBinder : QuestBinder
{
    public required AlchemyStand _stand;

    public override bool IsDone => _stand.HasRecruit;
    public override bool IsDue => !IsDone && _stand.state == Building.State.Idle;
}

/// <summary>The quest to bring mushrooms to the alchemy stand.</summary>
public sealed class GiveMushroomsQuestBinder : QuestBinder
{
    public required AlchemyStand _stand;

    public override bool IsDue => _stand.WantsMushrooms;
}
